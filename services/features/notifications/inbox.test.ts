/*
 * Tests the inbox through running services, signed in as `marina`: a reported status shows up in
 * the list, and malformed requests are refused with a message that names the faulty field.
 */
import { inMinutes } from '../../helpers/dates.ts';
import { runningServices } from '../../testing/running.ts';

const { services, zelumar } = runningServices();
let token: string;
beforeAll(() => {
  token = services.signIn('marina').token;
});

const ask = (path: string, body = {}) => zelumar(`inbox/${path}`, body, token);
const list = 'lista?bundle=com.example.zelumar.operadora';

test('the list begins at "dataInicio" and shows what was reported', async () => {
  await ask('status', { msgIDArray: ['9012'], statusInbox: 3 });
  // Cuts off the time zone and puts a space for the `T`, the form that `readStart` demands. Thirty
  // minutes back leaves just message 9012, sent 12 minutes ago; the next is 95 minutes old.
  const dataInicio = inMinutes(-30).slice(0, 19).replace('T', ' ');
  const { body } = await ask(`${list}&chaveUnica=4101-0001&dataInicio=${dataInicio}`);
  expect(body.data).toMatchObject([{ id_msg_envio: 9012, statusInbox: 3 }]);
});

test.each([
  [`${list}&chaveUnica=4101-0003`, {}, /chaveUnica/],
  [list, {}, /chaveUnica/],
  [`${list}&chaveUnica=4101-0001&dataInicio=2026-05-04T10:00:00Z`, {}, /dataInicio/],
  ['status', { msgIDArray: [], statusInbox: 1 }, /msgIDArray/],
  ['status', { msgIDArray: [9012], statusInbox: 2 }, /statusInbox/],
])('%s with %j is refused', async (path, body, fault) => {
  expect((await ask(path, body)).body.message).toMatch(fault);
});
