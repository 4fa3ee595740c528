import { build } from '../../../platform/build';

export const servicesAddress = build.settings.environments.production.apiHost;

/** The address of a file of the local services. */
export const addressOf = (file: string) => `${servicesAddress}/files/zelumar/${file}`;
