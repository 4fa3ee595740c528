import { readBuildSettings, readPhoneSettings } from './index';

const complete = {
  APP_INSTALLATION: 'aurelva',
  APP_INSTALLATIONS: 'aurelva=br.example.aurelva:Aurelva: Saúde',
  SANDBOX_BUNDLE_ID: 'br.example.sandbox',
  SANDBOX_NAME: 'Sandbox',
  SANDBOX_SUPPORT_PHONE: '0800 000 0000',
  WEB_MAP_URL: 'https://mapa.example',
  WHATSAPP_HOST: 'conversa.example',
  STORAGE_PREFIX: '',
  CALVORIA_BUNDLE_ID: 'br.example.calvoria',
  API_HOST: 'api.example',
  REAL_TIME_HOST: 'real-time.example',
  DEEP_LINK_HOST: 'portal.example',
  FORM_HOST: 'forms.example',
  UPLOAD_HOST: 'upload.example',
  ID_FORM_LOGIN_SANDBOX: '0123456789abcdef01234567',
  ID_FORM_RECUPERAR_SENHA_SANDBOX: '0123456789abcdef01234568',
  BUILD_NUMBER: '2026122601',
  GOOGLE_SERVICES_ANDROID: './google-services.json',
  GOOGLE_SERVICES_IOS: './GoogleService-Info.plist',
  GOOGLE_MAPS_KEY: 'key',
};

test('a build without settings leads to the local services, a setting may differ in one environment', () => {
  expect(readBuildSettings({}).environments.production.apiHost).toBe('http://localhost:8190');

  const { installations, environments } = readBuildSettings({ ...complete, API_HOST_TESTING: 'testing.example' });
  expect(installations.aurelva).toEqual({ bundleId: 'br.example.aurelva', name: 'Aurelva: Saúde' });
  expect(environments.testing.apiHost).toBe('testing.example');
  expect(environments.production.apiHost).toBe('api.example');
  expect(environments.production.storageHost).toBeUndefined();
});

test.each([
  ['API_HOST', { API_HOST: 'https://api.example/path' }],
  ['API_HOST_STAGING', { API_HOST_STAGING: 'two words' }],
  ['FORM_HOST', { FORM_HOST: ' ' }],
  ['UPLOAD_HOST', { UPLOAD_HOST: undefined }],
  ['STORAGE_HOST', { STORAGE_HOST: 'storage.example/' }],
  ['REAL_TIME_HOST', { REAL_TIME_HOST: 'https://real-time.example' }],
  ['ID_FORM_LOGIN_SANDBOX', { ID_FORM_LOGIN_SANDBOX: '12' }],
  ['APP_INSTALLATIONS', { APP_INSTALLATIONS: 'aurelva=noDots:Aurelva' }],
  ['APP_INSTALLATION', { APP_INSTALLATION: 'toString' }],
  ['BUILD_NUMBER', { BUILD_NUMBER: '2100000001' }],
])('a wrong or missing %s stops the build with its name', (name, change) => {
  const variables = { ...complete, ...change };
  expect(() => [readBuildSettings(variables), readPhoneSettings(variables)]).toThrow(new RegExp(`\\b${name}\\b`));
});
