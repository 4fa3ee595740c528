/*
 * Turns environment variables into checked settings for the build and for the phone projects, or
 * throws an error that names the variable at fault. `reader` makes a function that picks a
 * variable, falls back to a default where that is allowed and tests the value's form; the other
 * readers ask it for settings by name. All three environments are read for every build, so a wrong
 * staging host also stops a production build. Nothing is kept between calls: the result depends on
 * the variables passed in.
 */
import type { BuildSettings, EnvironmentName, EnvironmentSettings, PhoneSettings } from './types.ts';

type Variables = Record<string, string | undefined>;

// Every setting with its default, which is for the local services and the sample operators. example.env explains each.
const defaults = {
  APP_INSTALLATION: 'zelumar',
  APP_INSTALLATIONS: 'zelumar=com.example.zelumar:Zelumar Saúde,brisalva=com.example.brisalva:Brisalva Vida',
  SANDBOX_BUNDLE_ID: 'com.example.corvenal.sandbox',
  SANDBOX_NAME: 'Corvenal Sandbox',
  SANDBOX_CLIENT_KEY: 'cdzrowajjna',
  SANDBOX_SUPPORT_PHONE: '0800 000 4101',
  WEB_MAP_URL: 'https://mapas.example',
  WHATSAPP_HOST: 'conversa.example',
  STORAGE_PREFIX: 'armazenamento.',
  CALVORIA_BUNDLE_ID: 'com.example.calvoria',
  API_HOST: 'http://localhost:8190',
  REAL_TIME_HOST: 'ws://localhost:8190',
  DEEP_LINK_HOST: 'corvenal.example',
  FORM_HOST: 'http://localhost:8190',
  UPLOAD_HOST: 'http://localhost:8190',
  STORAGE_HOST: 'http://localhost:8190/storage',
  ID_FORM_LOGIN_SANDBOX: '5f0000000000000000000001',
  ID_FORM_RECUPERAR_SENHA_SANDBOX: '5f0000000000000000000002',
  BUILD_NUMBER: '1',
  GOOGLE_SERVICES_ANDROID: './settings/sample/google-services.json',
  GOOGLE_SERVICES_IOS: './settings/sample/GoogleService-Info.plist',
  GOOGLE_MAPS_KEY: 'sample',
};

/**
 * Derived from the defaults, so a misspelt name doesn't compile and a new setting has to get a
 * default first.
 */
type SettingName = keyof typeof defaults;

const bundleId = { form: /^[a-z]\w*(\.[a-z]\w*)+$/i, says: 'a bundle id such as com.example.app' };

/** Anywhere but on this computer and in its own network, people could read along what isn't encrypted. */
const near = String.raw`(localhost|127(\.\d+){3}|10(\.\d+){3}|192\.168(\.\d+){2}|172\.(1[6-9]|2\d|3[01])(\.\d+){2})`;
const address = (scheme: 'http' | 'ws', path = '') => ({
  form: new RegExp(String.raw`^((${scheme}s://)?[\w.-]+|${scheme}://${near})(:\d+)?${path}$`),
  says:
    `a host name, with or without ${scheme}s://${path && ' and a path'} ` +
    `(${scheme}:// only for localhost or an IP address of the local network)`,
});
const host = address('http');
const formId = { form: /^[0-9a-f]{24}$/, says: '24 hexadecimal digits' };

/**
 * A setting without an entry here only has to be non-empty. The three branches for BUILD_NUMBER
 * cover 1 to 999999999, 1000000000 to 1999999999 and 2000000000 to 2099999999, so 2100000001
 * fails, and so does a leading zero.
 */
const patterns: Partial<Record<SettingName, { form: RegExp; says: string }>> = {
  SANDBOX_BUNDLE_ID: bundleId,
  CALVORIA_BUNDLE_ID: bundleId,
  WEB_MAP_URL: { form: /^https?:\/\/[\w.-]+(:\d+)?(\/[\w-]+)*$/, says: 'a web address without a closing slash' },
  API_HOST: host,
  REAL_TIME_HOST: address('ws'),
  DEEP_LINK_HOST: { form: /^[\w.-]+$/, says: 'a host name' },
  WHATSAPP_HOST: { form: /^[\w.-]+$/, says: 'a host name' },
  STORAGE_PREFIX: { form: /^[\w.-]+$/, says: 'the beginning of a host name, or empty' },
  FORM_HOST: host,
  UPLOAD_HOST: host,
  STORAGE_HOST: address('http', String.raw`(/[\w-]+)*`),
  ID_FORM_LOGIN_SANDBOX: formId,
  ID_FORM_RECUPERAR_SENHA_SANDBOX: formId,
  BUILD_NUMBER: { form: /^([1-9]\d{0,8}|1\d{9}|20\d{8})$/, says: 'a whole number from 1 to 2099999999' },
};

/** Only a build of the sample operators for a local server may leave settings out. */
const isSample = ({ APP_INSTALLATIONS, API_HOST = defaults.API_HOST }: Variables) =>
  APP_INSTALLATIONS === undefined && API_HOST.startsWith('http://');

function reader(variables: Variables, suffix = '') {
  return (name: SettingName): string => {
    // The environment's own variable wins as soon as it is defined, even if it is empty, and is
    // then refused below instead of giving way to the shared one. Keeping the chosen name lets the
    // errors point at the variable that was really read.
    const variable = suffix && variables[name + suffix] !== undefined ? name + suffix : name;
    const given = variables[variable];
    // SANDBOX_CLIENT_KEY is exempt: it takes its default in any build.
    if (given === undefined && name !== 'SANDBOX_CLIENT_KEY' && !isSample(variables))
      throw new Error(`The build setting ${variable} is missing. Only the sample operators have defaults.`);
    const value = given ?? defaults[name];
    const pattern = patterns[name];
    // Trimming serves this check only; the value is returned as it was given.
    if (!value.trim()) throw new Error(`The build setting ${variable} is empty.`);
    if (pattern && !pattern.form.test(value))
      throw new Error(`The build setting ${variable} must be ${pattern.says}, not "${value}".`);
    return value;
  };
}

function readInstallations(text: string): BuildSettings['installations'] {
  const entries = text.split(',').map((part) => {
    // "zelumar=com.example.zelumar:Zelumar Saúde" gives the key zelumar, the id
    // com.example.zelumar and the rest as the name. Since commas separate the entries, a display
    // name can't contain one. A part that doesn't match leaves `key` undefined and ends in the
    // error below.
    const [, key, id = '', name] = part.trim().match(/^([a-z][a-z0-9]*)=([^:]+):(.+)$/) ?? [];
    if (!key || !name || !bundleId.form.test(id))
      throw new Error(`The build setting APP_INSTALLATIONS has "${part}" where name=bundle.id:Display name belongs.`);
    return [key, { bundleId: id, name }] as const;
  });
  // If a key occurs twice, the later entry wins.
  return Object.fromEntries(entries);
}

/** A setting of one environment alone carries its name: API_HOST_TESTING, API_HOST_STAGING. */
function readEnvironment(variables: Variables, environment: EnvironmentName): EnvironmentSettings {
  const suffix = `_${environment.toUpperCase()}`;
  const read = reader(variables, suffix);
  // Outside a sample build the storage host may be missing. `read` would throw then, so it is
  // asked only if a shared or an own value exists.
  const hasStorage = isSample(variables) || variables.STORAGE_HOST || variables[`STORAGE_HOST${suffix}`];
  return {
    apiHost: read('API_HOST'),
    realTimeHost: read('REAL_TIME_HOST'),
    deepLinkHost: read('DEEP_LINK_HOST'),
    formHost: read('FORM_HOST'),
    uploadHost: read('UPLOAD_HOST'),
    storageHost: hasStorage ? read('STORAGE_HOST') : undefined,
    idFormLoginSandbox: read('ID_FORM_LOGIN_SANDBOX'),
    idFormRecuperarSenhaSandbox: read('ID_FORM_RECUPERAR_SENHA_SANDBOX'),
  };
}

/** The settings that were given, by the names of their variables. */
export function givenSettings(variables: Variables): Variables {
  // The anchors make the whole name count: API_HOST_STAGING is kept, API_HOSTS is not.
  const names = new RegExp(`^(${Object.keys(defaults).join('|')})(_(TESTING|STAGING|PRODUCTION))?$`);
  return Object.fromEntries(Object.entries(variables).filter(([name]) => names.test(name)));
}

/** Reads the build settings. A wrong or missing one stops the build with a sentence that names it. */
export function readBuildSettings(variables: Variables): BuildSettings {
  const read = reader(variables);
  const sandbox = read('SANDBOX_BUNDLE_ID');
  // On iOS the sandbox has three ids, and a member installation may use none of them.
  const sandboxBundlesIos = [sandbox, `${sandbox}.tst`, `${sandbox}.stg`];
  const members = readInstallations(read('APP_INSTALLATIONS'));
  // This has to look at the members' installations alone: once the sandbox has joined them, it
  // would find itself.
  const both = Object.values(members).find(({ bundleId }) => sandboxBundlesIos.includes(bundleId));
  if (both)
    throw new Error(
      `The build setting SANDBOX_BUNDLE_ID makes the members' application ${both.bundleId} the sandbox: give it an id of its own.`,
    );
  // The sandbox is written last, so it replaces an installation that is also called `sandbox`.
  const installations = { ...members, sandbox: { bundleId: sandbox, name: read('SANDBOX_NAME') } };
  const installation = read('APP_INSTALLATION');
  // `hasOwn` refuses names that every object inherits, such as `toString`.
  if (!Object.hasOwn(installations, installation))
    throw new Error(
      `The build setting APP_INSTALLATION is "${installation}", but only ${Object.keys(installations).join(', ')} exist.`,
    );
  // An empty STORAGE_PREFIX is a valid choice, so it is handled before `read`, which refuses empty
  // values.
  return {
    installation,
    installations,
    sandboxBundleAndroid: sandbox,
    sandboxBundlesIos,
    calvoriaBundle: read('CALVORIA_BUNDLE_ID'),
    sandboxClientKey: read('SANDBOX_CLIENT_KEY'),
    sandboxSupportPhone: read('SANDBOX_SUPPORT_PHONE'),
    webMapUrl: read('WEB_MAP_URL'),
    whatsappHost: read('WHATSAPP_HOST'),
    storagePrefix: variables.STORAGE_PREFIX === '' ? '' : read('STORAGE_PREFIX'),
    environments: {
      testing: readEnvironment(variables, 'testing'),
      staging: readEnvironment(variables, 'staging'),
      production: readEnvironment(variables, 'production'),
    },
  };
}

/** What only the phone projects need. It stays out of the script that the application carries. */
export function readPhoneSettings(variables: Variables): PhoneSettings {
  // No suffix is passed, so these settings are the same for all environments.
  const read = reader(variables);
  return {
    buildNumber: Number(read('BUILD_NUMBER')),
    googleServicesAndroid: read('GOOGLE_SERVICES_ANDROID'),
    googleServicesIos: read('GOOGLE_SERVICES_IOS'),
    googleMapsKey: read('GOOGLE_MAPS_KEY'),
  };
}
