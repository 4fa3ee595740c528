/*
 * Starts real servers with small made-up features and checks over HTTP and sockets what each
 * feature adds. The tests share one variable for the running server: start fills it and afterEach
 * closes it, so each test has to call start.
 */
import { networkInterfaces } from 'node:os';
import { Server } from 'socket.io';
import { io as connect } from 'socket.io-client';
import { type Services, startServices } from '../index.ts';
import { call } from '../testing/call.ts';
import type { Feature } from './feature.ts';
import { Reply, rawRoute } from './route.ts';
import { section } from './sections.ts';

let services: Services;
/**
 * Only the latest server is remembered for afterEach. A test that starts another must close that
 * one itself.
 */
const start = async (extra: Feature) => {
  services = await startServices({ extra });
};
afterEach(() => services.close());

test("a feature's configuration joins that of its operator, and only on its own server", async () => {
  const bundle = 'com.example.zelumar.operadora';
  const setup = async ({ url }: Services) => {
    const headers = { bundle, instancia_aplicacao: '2', canal_atendimento: 'appMobile' };
    const query = `bundle=${bundle}&appVersao=1&plataforma=ios`;
    return (await call(`${url}/privado/vexo/serverless/v1/setup?${query}`, { headers })).body;
  };
  // The two entries take different paths through the merge. No group has the id "7001", so it is
  // appended; "200" exists already, so its funcionalidades are joined to those of that group.
  const dashBoard = [{ id: '7001' }, { id: '200', funcionalidades: [{ id: '7002' }] }];
  await start({ configuration: { zelumar: { aplicacao: { mobile: { timeoutRequestHTTP: 1 } }, dashBoard } } });
  const changed = await setup(services);
  const other = await startServices();
  // The second server has no extra feature and so gives the usual configuration. It is closed even
  // if the request fails.
  const usual = await setup(other).finally(other.close);

  const group = (config: typeof usual) => config.dashBoard.find(({ id }: { id: string }) => id === '200');
  // The other settings under mobile must survive, which shows that records are merged and not
  // replaced.
  expect(changed.aplicacao.mobile).toEqual({ ...usual.aplicacao.mobile, timeoutRequestHTTP: 1 });
  // What lies beyond the usual length is what was appended. Had "200" been added instead of
  // merged, it would appear here too.
  expect(changed.dashBoard.slice(usual.dashBoard.length)).toEqual([{ id: '7001' }]);
  expect(group(changed).funcionalidades).toEqual([...group(usual).funcionalidades, { id: '7002' }]);
});

test('the page and the tests drive a section alike', async () => {
  let greeting = '';
  const greeter = section({
    name: 'greeter',
    title: 'Saudação',
    fields: {
      word: { label: 'Palavra', choices: { oi: 'Oi', tchau: 'Tchau' } },
      who: { label: 'Quem', initial: 'Ivo' },
    },
    buttons: { greet: { label: 'Saudar', press: ({ word, who }) => (greeting = `${word}, ${who}`) } },
    // The section's state is the variable outside it, which press writes, show reads and reset
    // empties.
    show: () => [{ text: greeting }],
    reset: () => (greeting = ''),
  });
  await start({ control: [greeter] });

  // With no values given, the word falls back to "oi" and the name to its initial "Ivo". The
  // assignment in press also returns the text, which becomes the message.
  expect(await services.press('greeter', 'greet')).toBe('oi, Ivo');
  // A value outside the choices is refused by the field's label, and an unknown field by its own
  // name.
  await expect(services.press('greeter', 'greet', { word: 'olá' })).rejects.toThrow(/"Palavra"/);
  await expect(services.press('greeter', 'greet', { whom: 'Téo' })).rejects.toThrow(/"whom"/);
  const body = { section: 'greeter', button: 'greet', values: { word: 'tchau', who: 'Téo' } };
  await call(`${services.url}/control/press`, { method: 'POST', body });
  // The press came over HTTP, yet it changed the same section. The feature's section is the last
  // in the list.
  expect((await call(`${services.url}/control`)).body.sections.at(-1).shown).toEqual([{ text: 'tchau, Téo' }]);
  services.reset();
  expect(services.shown('greeter')).toEqual([{ text: '' }]);
});

test('a raw route gets address and bytes untouched, at its own pace, and answers HEAD', async () => {
  let kept = { target: '', bytes: Buffer.alloc(0) as Buffer };
  const box = { name: 'box', path: '/box/*' };
  await start({
    routes: [
      rawRoute({
        ...box,
        method: 'PUT',
        handle: async ({ raw }) => {
          kept = { target: raw.target, bytes: await raw.read(40) };
        },
      }),
      rawRoute({ ...box, method: 'HEAD', handle: () => new Reply(kept.bytes) }),
    ],
  });
  // Decoding would change "%20" and "%2B", and these bytes aren't valid UTF-8, so a detour through
  // text would spoil them.
  const sent = { target: '/box/a%20b%2Bc?delete', bytes: Buffer.from([0xff, 0x00, 0xc3, 0x28]) };
  const before = Date.now();
  await call(services.url + sent.target, { method: 'PUT', body: sent.bytes });
  // The duration covers the whole call, so it also shows that the answer waited for the paced
  // reading to end.
  expect(Date.now() - before).toBeGreaterThan(90);
  expect(kept).toEqual(sent);
  const head = await call(`${services.url}/box/a`, { method: 'HEAD' });
  // A HEAD answer announces the length of the four kept bytes but carries no body.
  expect([head.headers['content-length'], head.text]).toEqual(['4', '']);
});

test('sockets are served beside the routes and end with the server', async () => {
  const io = new Server({ path: '/trial' });
  await start({
    // The returned function is what ends the sockets when the server closes.
    attach: (server) => {
      io.attach(server);
      return () => io.close();
    },
  });
  // Without reconnection, a failed attempt or a lost connection is final and the client doesn't
  // keep trying after the test.
  const client = connect(services.url, { path: '/trial', transports: ['websocket'], reconnection: false });
  await new Promise<void>((resolve, reject) => client.on('connect', resolve).on('connect_error', reject));
  // The listener is set before closing, or the event could pass unnoticed and the test would wait
  // in vain.
  const ended = new Promise((resolve) => client.on('disconnect', resolve));
  // afterEach closes the same server again, so close has to bear a second call.
  await services.close();
  expect(await ended).toBe('transport close');
});

test('only this machine reaches the services, at either address of localhost', async () => {
  await start({});
  const own = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
  // Addresses with a scope id are left out, because they work only together with the name of their
  // network interface.
  for (const { address, family, internal } of own.filter(({ scopeid }) => !scopeid)) {
    const host = family === 'IPv6' ? `[${address}]` : address;
    // Any answer counts as reached, whatever its status; only a failed connection gives false.
    const reached = await call(`http://${host}:${services.port}/control`).then(Boolean, () => false);
    // The address stands on both sides so that a failing comparison names it.
    expect([address, reached]).toEqual([address, internal]);
  }
});
