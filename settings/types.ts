/** The settings of one deployment. They are read from the environment at build time, see `index.ts`. */
export interface BuildSettings {
  /** Name of the installation that a phone build is for; the browser takes it from its host name. */
  installation: string;
  installations: Record<string, Installation>;
  /** Bundle ids of the sandbox application. */
  sandboxBundleAndroid: string;
  sandboxBundlesIos: string[];
  /** Bundle id of the Calvoria operator's application, which has rules of its own. */
  calvoriaBundle: string;
  /** Client key of the sandbox build at the form service. */
  sandboxClientKey: string;
  /** Phone number of the platform's support, as the sandbox's login shows it. */
  sandboxSupportPhone: string;
  /** A public web map that shows a point at `/maps?q=latitude,longitude`; a shared provider links to it. */
  webMapUrl: string;
  /** The host of WhatsApp's short links, which open a conversation at `/NUMBER`. */
  whatsappHost: string;
  /** How the object storage's host names begin; the chat loads no page from there. May be empty. */
  storagePrefix: string;
  environments: Record<EnvironmentName, EnvironmentSettings>;
}

export type EnvironmentName = 'testing' | 'staging' | 'production';

interface Installation {
  bundleId: string;
  /** The application's display name. */
  name: string;
}

export interface EnvironmentSettings {
  /** Hosts may carry a scheme; without one they are https and wss. */
  apiHost: string;
  realTimeHost: string;
  deepLinkHost: string;
  /** Host of the form service and of the upload service. */
  formHost: string;
  uploadHost: string;
  /** An object storage that takes the bucket in its path. Without it bucket and region give the standard address. */
  storageHost?: string;
  idFormLoginSandbox: string;
  idFormRecuperarSenhaSandbox: string;
}

export interface PhoneSettings {
  /** Counts the builds. A store takes only a higher one than it has. */
  buildNumber: number;
  /** Files of the push and crash-report project, as its console gives them. */
  googleServicesAndroid: string;
  googleServicesIos: string;
  /** Android's maps need a key; without a real one they stay grey. */
  googleMapsKey: string;
}
