import type { Steps } from '../journey.ts';
import { findPages, openService, share, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';

async function openProviderArea(phone: Phone, title: string) {
  await signIn(phone, { login: '41010000500', password: 'helo12345' });
  await openService(phone, 'Área do cooperado');
  await phone.tap(title);
}

export const steps: Steps = {
  'a member shares an earlier month of usage and reads one of its records': async (phone) => {
    await signIn(phone);
    await phone.tap(/^Serviços/);
    await phone.tap(/^Extrato de utilização/);
    await phone.tap('Fechar aviso');
    await phone.tap('Mês anterior');
    await phone.see('Um atendimento pode levar até 90 dias para aparecer neste extrato.');
    await share(phone, /\/Utilizacao_.*\.pdf$/);
    await phone.tap(/^Compressa/);
    await phone.see('14,00 unidades');
  },

  'a provider picks a person and opens an income report': async (phone) => {
    await openProviderArea(phone, 'Informe de rendimentos');
    await phone.tap(/Heloísa/);
    await phone.tap(/^Comprovante anual/);
    await findPages(phone);
  },

  'a provider follows a payment to its transactions, its production and its PDF': async (phone) => {
    await openProviderArea(phone, 'Meus pagamentos');
    await phone.tap(/Zelumar Cooperados/);
    await phone.tap(/^Produção mensal/);
    await phone.tap('Créditos e descontos');
    await phone.tap(/^Tributos retidos/);
    await phone.see('Retido na fonte');
    await phone.tap('Voltar');
    await phone.tap('Voltar');

    await phone.tap('Relatório de produção');
    await phone.tap(/Ultrass/);
    await phone.see('Nome do paciente');
    await phone.tap('Voltar');
    await phone.tap('Voltar');

    await phone.tap('Extrato analítico em PDF');
    await findPages(phone);
    await share(phone, /\/Extrato_analitico_.*\.pdf$/);
  },
};
