/*
 * Generates a month's attendances by arithmetic on the month and a place number, without
 * randomness, so repeated calls within a month agree, as the payment lookups need.
 */
import { inMonths } from '../../../helpers/dates.ts';
import { catalogue, serviceTypes } from '../../billing/copayment/catalogue.ts';

const patients = [
  'Anselmo Tarumã Vidigueira',
  'Maria Aparecida Bonaventura de Quintaval Serrambi e Albuquerque Marazul',
  'Jurema Calheta Vasconde',
  'Pietro Alvorim Sambaqui',
  'Lindalva Pontaleme',
];

const attendances = ['consulta', 'ultrassom', 'video', 'ressonancia', 'consulta', 'sutura', 'urgencia'] as const;

function attendance(monthsAgo: number, place: number) {
  const { tipo, codigo, descricao, valor } = catalogue[attendances[place % attendances.length]];
  // One guide covers two attendances.
  const guide = Math.floor(place / 2);
  // Places 4 and 5 share guide 2, hence day 3 and one guide number. At most 34 places are
  // generated, so the day never passes 17 and exists in every month.
  const data = inMonths(-monthsAgo, 1 + guide);
  // The date as yyMMdd followed by a 4, so both attendances of a guide get the same number.
  const numeroGuia = Number(`${data.slice(2).replaceAll('-', '')}4`);
  return {
    numeroGuia,
    numeroAutorizacao: `A-${numeroGuia}`,
    numeroProtocolo: `410${numeroGuia}${place}`,
    procedimento: { codigo, descricao },
    servico: { descricao: serviceTypes[tipo], data, quantidade: 1, valor },
    beneficiario: { nome: patients[guide % patients.length], matricula: `77881209${10 + (guide % patients.length)}` },
    plano: 'Zelumar Maré Alta Enfermaria',
    tipoContrato: guide % 2 ? 'Coletivo empresarial' : 'Individual',
    quantidadeCh: tipo === 1 ? 0 : Math.round(valor * 2),
    valorCh: tipo === 1 ? 0 : 0.5,
    coparticipacaoNoAto: place % 3 ? 0 : 25,
    regimeAtendimento: 'Ambulatorial',
    localExecucao: 'Clínica Albuforte',
  };
}

type Attendance = ReturnType<typeof attendance>;

/** The attendances of a month. One was refused, and one was paid and then taken back. */
export function productionOf(monthsAgo: number): (Partial<Attendance> & { naoConformidade?: string })[] {
  // Month 1 gives 24 + 5 = 29 attendances, month 2 gives 34, and month 3 gives 28, since 15 % 11
  // is 4.
  const [first, second, third, ...rest] = Array.from({ length: 24 + ((monthsAgo * 5) % 11) }, (_, place) =>
    attendance(monthsAgo, place),
  );
  // The first attendance stays and returns with its value negated, so the pair adds up to 0 and
  // the list is one longer than generated.
  return [
    first,
    second,
    { ...third, servico: undefined, naoConformidade: 'Guia sem a assinatura do paciente.' },
    { ...first, servico: { ...first.servico, descricao: 'Estorno', valor: -first.servico.valor } },
    ...rest,
  ];
}
