import assert from 'node:assert/strict';
import { storedFiles } from '../fakes/files.ts';
import { deadEnds, sites } from '../fakes/http.ts';
import { timeServer } from '../fakes/networkTime.ts';
import type { Steps } from '../journey.ts';
import { arrive, openService, setConnection, signIn, stayAway } from '../member.ts';
import type { Phone } from '../phone.ts';

async function openCard(phone: Phone, matricula: RegExp) {
  await signIn(phone);
  await openService(phone, 'Carteirinha');
  await phone.tap(matricula);
}

export const steps: Steps = {
  'the standard card has a token on network time and is shared as a picture': async (phone, services) => {
    const server = Object.assign(timeServer(phone.device), { aheadMs: 86_400_000 });
    await openCard(phone, /9903450001/);
    await phone.see(/^\d{6}$/);
    const log = await phone.until('the log record', () => services.received('registraLog').at(-1));
    assert.equal(log.status, 200);
    assert.match(JSON.stringify(log.body), /"utilizouNTPServer":true/);
    assert.deepEqual(phone.asked('UdpSockets.send')[0].slice(2, 4), [123, 'hora.example']);
    assert.equal(server.sockets.size, 0);

    await stayAway(phone);
    await phone.until("the next token's log record", () => services.received('registraLog').at(-1) !== log);

    await phone.tap('Virar o cartão');
    await phone.tap('Compartilhar');
    const [address] = await phone.until('the share sheet', () => phone.asked('ExpoSharing.shareAsync')[0]);
    assert.match(String(address), /\/Marina-Corvalhes-Tourivo_Zelumar-Sorriso_cartao\.png$/);
    await phone.until('the end of the picture', () => !storedFiles(phone.device).has('file:///cache/snapshot.png'));
  },

  'the card and its token are there after a restart without a connection': async (phone, services) => {
    sites(phone.device).set('https://zelumar.example', services.url);
    const rewrite = (answer: unknown) =>
      JSON.parse(JSON.stringify(answer).replaceAll(services.url, 'http://zelumar.example'));
    services.set('acesso/login', { rewrite });
    const readPages = () =>
      JSON.stringify(phone.application.screen.findAll('RNCWebView').map(({ props }) => props.newSource));
    await openCard(phone, /7788120001/);
    await phone.see('Cartão virtual');
    await phone.wait(2000);
    // The phones show no picture by plain http.
    assert.match(readPages(), /src=."https:..zelumar.example/);
    setConnection(phone, false);
    await phone.start();
    await arrive(phone);
    await openService(phone, 'Carteirinha');
    await phone.tap(/7788120001/);
    await phone.findNamed('RNCWebView');
    // Only Android's pages can read the partner's logo from its file.
    assert.match(readPages(), phone.device.os === 'ios' ? /src=."data:image\/png;base64,/ : /src=."file:/);
    await phone.tap('QR Code + Token');
    await phone.see(/^\d{6}$/);
  },

  'where nothing gets through, the stored card opens after one time-out': async (phone) => {
    await signIn(phone);
    await phone.wait(2000);
    deadEnds(phone.device).push(/./);
    await openService(phone, 'Carteirinha');
    await phone.wait(20_000);
    await phone.tap(/7788120001/);
    await phone.see('Cartão virtual');
  },

  "a silent time server gives way to the phone's clock": async (phone) => {
    const server = Object.assign(timeServer(phone.device), { answers: false });
    await openCard(phone, /7788120001/);
    await phone.tap('QR Code + Token');
    await phone.wait(14_000);
    await phone.see('Gerando o token...');
    await phone.see('Token gerado sem conexão');
    await phone.see(/^\d{6}$/);
    assert.equal(phone.asked('UdpSockets.send').length, 3);
    assert.equal(server.sockets.size, 0);
    assert.equal(phone.takeProblems().length, 3);
  },
};
