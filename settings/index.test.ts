/*
 * Checks the readers of build and phone settings against example.env, which serves as a complete
 * and valid set of variables. The tests copy that set, change single variables and look at the
 * result or at the error, so the example has to stay valid for them to mean anything.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import { readBuildSettings, readPhoneSettings } from './index';

const complete: Record<string, string | undefined> = parseEnv(readFileSync(join(__dirname, 'example.env'), 'utf8'));

/**
 * Both readers have to run, since some settings, such as BUILD_NUMBER, are read only for the phone
 * projects.
 */
const readAll = (variables: typeof complete) => [readBuildSettings(variables), readPhoneSettings(variables)];

test('the example file has every setting, and no other', () => {
  const asked = new Set<string>();
  // The proxy notes each name that the readers ask for. `add` returns the set, which is truthy, so
  // the expression goes on to the variable's value.
  readAll(new Proxy(complete, { get: (variables, name) => asked.add(String(name)) && variables[String(name)] }));
  // API_HOST_TESTING counts as API_HOST here, because the readers also ask for the names with an
  // environment's suffix.
  const plain = (names: Iterable<string>) =>
    [...new Set([...names].map((name) => name.replace(/_(TESTING|STAGING|PRODUCTION)$/, '')))].sort();
  expect(Object.keys(complete).filter((name) => !asked.has(name))).toEqual([]);
  expect(plain(Object.keys(complete))).toEqual(plain(asked));
});

test('a build without settings uses the local services, and a setting may differ in one environment', () => {
  expect(readBuildSettings({}).environments.production.apiHost).toBe('http://localhost:8190');

  // The second colon belongs to the display name: only the first one ends the bundle id.
  const APP_INSTALLATIONS = 'aurelva=br.example.aurelva:Aurelva: Saúde';
  const given = { ...complete, APP_INSTALLATIONS, STORAGE_HOST: undefined, API_HOST_TESTING: 'testing.example' };
  const { installations, environments } = readBuildSettings(given);
  expect(installations.aurelva).toEqual({ bundleId: 'br.example.aurelva', name: 'Aurelva: Saúde' });
  expect(environments.testing.apiHost).toBe('testing.example');
  expect(environments.production.apiHost).toBe(complete.API_HOST);
  expect(environments.production.storageHost).toBeUndefined();

  const nearby = { ...complete, API_HOST: 'http://192.168.0.7:8190', REAL_TIME_HOST: 'ws://localhost:8190' };
  expect(readBuildSettings(nearby).environments.production.apiHost).toBe('http://192.168.0.7:8190');
});

test.each([
  ['API_HOST', { API_HOST: 'https://api.example/path' }],
  ['API_HOST_STAGING', { API_HOST_STAGING: 'two words' }],
  ['FORM_HOST', { FORM_HOST: ' ' }],
  ['UPLOAD_HOST', { UPLOAD_HOST: undefined }],
  ['STORAGE_HOST', { STORAGE_HOST: 'storage.example/' }],
  ['REAL_TIME_HOST', { REAL_TIME_HOST: 'https://real-time.example' }],
  ['API_HOST', { API_HOST: undefined }],
  ['API_HOST', { API_HOST: 'http://api.example' }],
  ['FORM_HOST', { FORM_HOST: 'http://10.0.0.1.example' }],
  ['REAL_TIME_HOST', { REAL_TIME_HOST: 'ws://real-time.example' }],
  ['STORAGE_HOST', { STORAGE_HOST: 'http://storage.example/bucket' }],
  ['SANDBOX_BUNDLE_ID', { SANDBOX_BUNDLE_ID: 'br.example.aurelva' }],
  ['ID_FORM_LOGIN_SANDBOX', { ID_FORM_LOGIN_SANDBOX: '12' }],
  ['APP_INSTALLATIONS', { APP_INSTALLATIONS: 'aurelva=noDots:Aurelva' }],
  ['APP_INSTALLATION', { APP_INSTALLATION: 'toString' }],
  ['BUILD_NUMBER', { BUILD_NUMBER: '2100000001' }],
])('a wrong or missing %s stops the build, and the error names it', (name, change) => {
  // An `undefined` in the change hides the example's value, so the setting counts as missing.
  const variables = { ...complete, ...change };
  // An underscore is a word character, so `\b` keeps an error about API_HOST_STAGING from passing
  // for one about API_HOST.
  expect(() => readAll(variables)).toThrow(new RegExp(`\\b${name}\\b`));
});
