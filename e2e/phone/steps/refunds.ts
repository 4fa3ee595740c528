import assert from 'node:assert/strict';
import type { Steps } from '../journey.ts';
import { openService, share, signIn } from '../member.ts';

export const steps: Steps = {
  'a member finds a refund in the history, and the files of its expenses': async (phone) => {
    await signIn(phone);
    await openService(phone, 'Financeiro');
    await phone.tap('Reembolso');
    await phone.tap('Histórico');
    await phone.see('Ordenar por');
    await phone.tap(/^Fisioterapia/);
    await phone.tap('Despesas', 'tab');
    await phone.tap('Expandir todos');
    await phone.see('Recolher todos');
    await phone.tap(/2 arquivos enviados/);
    await phone.see('Carteirinha.png');
  },

  'a member copies the code of an authorisation and shares its guide': async (phone) => {
    await signIn(phone);
    await openService(phone, 'Autorizações e solicitações');
    await phone.tap('Autorizações');
    await phone.tap(/^Exames de rotina/);
    await phone.tap('Copiar Senha');
    assert.equal(phone.asked('ExpoClipboard.setStringAsync')[0][0], 'A7K4401');

    await phone.tap('Baixar a guia');
    await share(phone, /41010004401_\d+\.pdf$/);
  },
};
