/*
 * Starts the services once for all tests here and follows an installation from its own bundle to a
 * logo. The bundle in the first answer goes into the requests for the configuration and the
 * colours, and the logo's address comes out of the colour scheme, so the bundle request has to
 * come first.
 */
import { type Services, startServices } from './index.ts';

let services: Services;
beforeAll(async () => {
  services = await startServices();
});
afterAll(() => services.close());

const base = '/privado/vexo/serverless/v1';
const headers = { bundle: 'com.example.zelumar.operadora', instancia_aplicacao: '2', canal_atendimento: 'appMobile' };
/**
 * Headers given by a caller replace the default ones and aren't merged with them. The body is
 * parsed as JSON, which is why the logo is fetched directly.
 */
const get = async (path: string, given: Record<string, string> = headers) => {
  const response = await fetch(services.url + path, { headers: given });
  return { status: response.status, body: await response.json() };
};

test('an installation finds its operator, its configuration, its colours and its logos', async () => {
  const own = 'com.example.zelumar';
  const found = await get(`${base}/bundleConfig?bundleAplicacao=${own}&appVersao=16.9.2&plataforma=ios`, {
    bundle: own,
    instancia_aplicacao: '2',
  });
  const bundle = found.body.bundleConfiguracao;
  const { body: config } = await get(`${base}/setup?bundle=${bundle}&appVersao=16.9.2&plataforma=ios`);
  expect(config.aplicacao.bundle).toBe(bundle);
  const { body: scheme } = await get(`${base}/setup/esquemaCor?bundle=${bundle}&versao=38`);
  expect(scheme.aplicacao.corPrimariaAplicacao).toMatch(/^#[0-9A-F]{6}$/);
  const logo = await fetch(scheme.imagensMobile.logoWelcomeMobile);
  expect([logo.status, logo.headers.get('content-type')]).toEqual([200, 'image/png']);
});
