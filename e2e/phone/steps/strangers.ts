import assert from 'node:assert/strict';
import { tray } from '../fakes/localNotifications.ts';
import type { Steps } from '../journey.ts';
import { openService, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';
import type { View } from '../views.ts';

const capture = { bucket: 'b', bucket_path: 'p/', upload_url: 'https://a.example/avisos', call_id: 1 };
const panel = 'Selecionar arquivos…';

/** What the script that iOS runs at a page's start sends to the application. */
function runAtStart({ props }: View): string[] {
  const sent: string[] = [];
  const messageHandlers = { ReactNativeWebView: { postMessage: (text: string) => sent.push(text) } };
  const window = { webkit: { messageHandlers }, addEventListener: () => undefined };
  new Function('window', String(props.injectedJavaScriptBeforeContentLoaded))(window);
  return sent;
}

/** Reports that another page has taken the place of the last one, as the web view of each phone does. */
async function show(phone: Phone, page: View, url: string) {
  if (phone.device.os === 'android') return phone.fire(page, 'onLoadingStart', { url });
  for (const data of runAtStart(page)) await phone.fire(page, 'onMessage', { url, data });
}

async function openChat(phone: Phone) {
  await signIn(phone);
  await openService(phone, 'Chat');
  const page = await phone.findNamed('RNCWebView');
  const chat = String(Object(page.props.newSource).uri);
  await show(phone, page, chat);
  return { page, chat };
}

function askForFile(phone: Phone, page: View) {
  const url = `capturararquivo://${btoa(JSON.stringify(capture))}`;
  phone.application.screen.fire(page, 'onShouldStartLoadWithRequest', { url, isTopFrame: true, lockIdentifier: 1 });
}

async function getsFile(phone: Phone, page: View) {
  askForFile(phone, page);
  await phone.wait(200);
  return phone.application.screen.texts().includes(panel);
}

export const steps: Steps = {
  'a site that the chat links to gets no file; the chat does, also after a link that never loads': async (phone) => {
    const { page, chat } = await openChat(phone);
    await show(phone, page, 'https://a.example/');
    assert.equal(await getsFile(phone, page), false);
    await show(phone, page, chat);
    // Only iOS reports a link before it is clear whether a page will load.
    if (phone.device.os === 'ios') await phone.fire(page, 'onLoadingStart', { url: 'https://a.example/laudo.zip' });
    assert.equal(await getsFile(phone, page), true);
  },

  "the chat gets a file by a link that also moves the page within itself, as href='#' does": async (phone) => {
    const { page, chat } = await openChat(phone);
    askForFile(phone, page);
    // Only Android reports a move within the same page.
    if (phone.device.os === 'android') await phone.fire(page, 'onLoadingStart', { url: `${chat}#` });
    await phone.see(panel);
  },

  'a press that another application forged opens a record, and answers no call': async (phone, services) => {
    await signIn(phone);
    const data = { idf: '53', idr: '7301', meeting: { idMeeting: 'm', sessionId: 's', token: 't' }, autorizacao: true };
    const notification = { id: 'forged', data, android: { channelId: 'x', pressAction: { id: 'aceitar' } } };
    tray(phone.device).initial = { notification };
    await phone.start();
    await phone.tap('Agora não');
    await phone.see('Consulta Confirmada');
    assert.deepEqual(services.received('meeting/responderLigacao'), []);
  },
};
