import type { BuildSettings, EnvironmentName, EnvironmentSettings } from './types.ts';

type Variables = Record<string, string | undefined>;

// Every setting and its default. The defaults lead to the local services and the sample operators.
const defaults = {
  APP_INSTALLATION: 'zelumar',
  APP_INSTALLATIONS: 'zelumar=com.example.zelumar:Zelumar Saúde,brisalva=com.example.brisalva:Brisalva Vida',
  SANDBOX_BUNDLE_ID: 'com.example.corvenal.sandbox',
  SANDBOX_NAME: 'Corvenal Sandbox',
  SANDBOX_CLIENT_KEY: 'cdzrowajjna',
  CALVORIA_BUNDLE_ID: 'com.example.calvoria',
  API_HOST: 'http://localhost:8190',
  REAL_TIME_HOST: 'ws://localhost:8190',
  DEEP_LINK_HOST: 'corvenal.example',
  FORM_HOST: 'http://localhost:8190',
  UPLOAD_HOST: 'http://localhost:8190',
  ID_FORM_LOGIN_SANDBOX: '5f0000000000000000000001',
  ID_FORM_RECUPERAR_SENHA_SANDBOX: '5f0000000000000000000002',
};

type SettingName = keyof typeof defaults;

const patterns: Partial<Record<SettingName, { form: RegExp; says: string }>> = {
  SANDBOX_BUNDLE_ID: { form: /^[a-z][\w]*(\.[a-z][\w]*)+$/i, says: 'a bundle id such as com.example.app' },
  CALVORIA_BUNDLE_ID: { form: /^[a-z][\w]*(\.[a-z][\w]*)+$/i, says: 'a bundle id such as com.example.app' },
  API_HOST: { form: /^(https?:\/\/)?[\w.-]+(:\d+)?$/, says: 'a host name, with or without http:// or https://' },
  REAL_TIME_HOST: { form: /^(wss?:\/\/)?[\w.-]+(:\d+)?$/, says: 'a host name, with or without ws:// or wss://' },
  DEEP_LINK_HOST: { form: /^[\w.-]+$/, says: 'a host name' },
  FORM_HOST: { form: /^(https?:\/\/)?[\w.-]+(:\d+)?$/, says: 'a host name, with or without http:// or https://' },
  UPLOAD_HOST: { form: /^(https?:\/\/)?[\w.-]+(:\d+)?$/, says: 'a host name, with or without http:// or https://' },
  ID_FORM_LOGIN_SANDBOX: { form: /^[0-9a-f]{24}$/, says: '24 hexadecimal digits' },
  ID_FORM_RECUPERAR_SENHA_SANDBOX: { form: /^[0-9a-f]{24}$/, says: '24 hexadecimal digits' },
};

function reader(variables: Variables, suffix = '') {
  return (name: SettingName): string => {
    const variable = suffix && variables[name + suffix] !== undefined ? name + suffix : name;
    const value = variables[variable] ?? defaults[name];
    const pattern = patterns[name];
    if (!value.trim()) throw new Error(`The build setting ${variable} is empty.`);
    if (pattern && !pattern.form.test(value))
      throw new Error(`The build setting ${variable} must be ${pattern.says}, not "${value}".`);
    return value;
  };
}

function readInstallations(text: string): BuildSettings['installations'] {
  const entries = text.split(',').map((part) => {
    const [, key, bundleId, name] = part.trim().match(/^([a-z][a-z0-9]*)=([\w.]+):(.+)$/) ?? [];
    if (!key || !bundleId || !name)
      throw new Error(`The build setting APP_INSTALLATIONS has "${part}" where name=bundle.id:Display name belongs.`);
    return [key, { bundleId, name }] as const;
  });
  return Object.fromEntries(entries);
}

/** A setting of one environment alone carries its name: API_HOST_TESTING, API_HOST_STAGING. */
function readEnvironment(variables: Variables, environment: EnvironmentName): EnvironmentSettings {
  const read = reader(variables, `_${environment.toUpperCase()}`);
  return {
    apiHost: read('API_HOST'),
    realTimeHost: read('REAL_TIME_HOST'),
    deepLinkHost: read('DEEP_LINK_HOST'),
    formHost: read('FORM_HOST'),
    uploadHost: read('UPLOAD_HOST'),
    idFormLoginSandbox: read('ID_FORM_LOGIN_SANDBOX'),
    idFormRecuperarSenhaSandbox: read('ID_FORM_RECUPERAR_SENHA_SANDBOX'),
  };
}

/** Reads the build settings. A wrong one stops the build with a sentence that names it. */
export function readBuildSettings(variables: Variables): BuildSettings {
  const read = reader(variables);
  const sandbox = read('SANDBOX_BUNDLE_ID');
  const installations = {
    ...readInstallations(read('APP_INSTALLATIONS')),
    sandbox: { bundleId: sandbox, name: read('SANDBOX_NAME') },
  };
  const installation = read('APP_INSTALLATION');
  if (!(installation in installations))
    throw new Error(
      `The build setting APP_INSTALLATION is "${installation}", but only ${Object.keys(installations).join(', ')} exist.`,
    );
  return {
    installation,
    installations,
    sandboxBundleAndroid: sandbox,
    sandboxBundlesIos: [sandbox, `${sandbox}.tst`, `${sandbox}.stg`],
    calvoriaBundle: read('CALVORIA_BUNDLE_ID'),
    sandboxClientKey: read('SANDBOX_CLIENT_KEY'),
    environments: {
      testing: readEnvironment(variables, 'testing'),
      staging: readEnvironment(variables, 'staging'),
      production: readEnvironment(variables, 'production'),
    },
  };
}
