import assert from 'node:assert/strict';
import { storedFiles } from '../fakes/files.ts';
import { brokenAnswers } from '../fakes/http.ts';
import type { Steps } from '../journey.ts';
import { findPages, openService, share, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';

async function open(phone: Phone, title: string | RegExp) {
  await signIn(phone);
  await openService(phone, 'Financeiro');
  await phone.tap(title);
}

export const steps: Steps = {
  'a list of bills that breaks off is no empty one, and loads again': async (phone) => {
    brokenAnswers(phone.device).push(/boletos\/lista$/);
    await open(phone, 'Boletos');
    await phone.see('TENTAR NOVAMENTE');
    brokenAnswers(phone.device).pop();
    await phone.tap('TENTAR NOVAMENTE');
    await phone.see(/^Mensalidade em atraso/);
  },

  'a member copies the generated line of a bill and shares its summary': async (phone) => {
    await open(phone, 'Boletos');
    await phone.tap('Histórico');
    await phone.see('Ordenar por');
    await phone.tap(/^Mensalidade em atraso/);
    await phone.tap('Gerar código para boleto');
    await phone.tap('Confirmar');
    await phone.tap('COPIAR CÓDIGO');
    assert.match(String(phone.asked('ExpoClipboard.setStringAsync')[0][0]), /0000131800$/);

    await phone.tap('O que está sendo cobrado');
    await phone.see('TOTAL ENCARGOS');
    await share(phone, /\/FAT-7001_\d+\.pdf$/);
  },

  "a bill's slip is asked for at each opening; without an answer the last one shows": async (phone, services) => {
    const files = storedFiles(phone.device);
    const copies = () => [...files.keys()].filter((address) => address.startsWith('file:///cache/documento_'));
    for (const earlier of 'abcdefg') files.set(`file:///cache/documento_${earlier}.pdf`, Buffer.from('%PDF-'));
    await open(phone, 'Boletos');
    await phone.tap(/^Mensalidade em atraso/);
    const openSlip = async () => {
      await phone.tap('Ver boleto em PDF');
      const { path } = (await findPages(phone)).props;
      await phone.tap('Voltar');
      return files.get(`file://${path}`);
    };
    const withoutCode = await openSlip();
    await phone.tap('Gerar código para boleto');
    await phone.tap('Confirmar');
    await phone.see('COPIAR CÓDIGO');
    const withCode = await openSlip();
    assert.notDeepEqual(withCode, withoutCode);

    services.set('financeiro/documentos', 'lost');
    assert.deepEqual(await openSlip(), withCode);
    await phone.tap('Ver boleto em PDF');
    await phone.fire(await findPages(phone), 'onChange', { message: 'loadComplete|1|595|842|' });
    await phone.see(/Esta é a última versão salva/);
    await phone.tap('Voltar');
    assert.equal(copies().length, 6);
  },

  'a member shares a month of co-payment and reads one of its services': async (phone) => {
    await open(phone, /^Coparticipação/);
    await phone.find('a label of the ring', ({ name, props }) => name === 'RNSVGTSpan' && props.content === '31%');
    await share(phone, /\/Coparticipacao-.*\.pdf$/);
    await phone.tap(/^Téo/);
    await phone.tap(/^Compressa/);
    await phone.see('14,00 unidades');
  },

  'a member opens a declaration that comes as text, and shares it': async (phone) => {
    await open(phone, /^Declarações/);
    await phone.tap(/^Informe de pagamentos/);
    await findPages(phone);
    await share(phone, /\/Informe de pagamentos \d{4}_\d+\.pdf$/);
  },
};
