import { build } from '../../src/platform/build';
import { withScheme } from '../../src/platform/http/withScheme';

/** The names that a user of this package may give, each with its environment in the build's settings. */
const hostOf = { production: 'production', development: 'testing', homolog: 'testing', staging: 'staging' } as const;

const validateEnviroment = (name?: string): name is keyof typeof hostOf =>
  name !== undefined && Object.hasOwn(hostOf, name);

/** Addresses of the upload service and its log. An unknown name gives the testing host. */
export function getEnviroment(name?: string) {
  const { uploadHost, storageHost } = build.settings.environments[hostOf[validateEnviroment(name) ? name : 'homolog']];
  const base = `${withScheme(uploadHost)}/privado/vexo`;
  return {
    urlCredencialTemporaria: `${base}/utilitarios/v1/gbe/upload/credencialTemporaria`,
    urlAssinada: `${base}/utilitarios/v1/gbe/upload/preSigning`,
    log: `${base}/log/v1/gbe/log`,
    storage: storageHost && withScheme(storageHost),
  };
}
