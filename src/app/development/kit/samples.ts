import { build } from '../../../platform/build';

export const servicesAddress = build.settings.environments.production.apiHost;

/** The address of a file of the local services. */
export const addressOf = (file: string) => `${servicesAddress}/files/zelumar/${file}`;

/** Texts as long as real ones get. */
export const longName = 'Heloísa Maria Antonieta Vilassanta Quintaval de Albuforte';
export const longPlan = 'Zelumar Cooperados Apartamento Nacional com Coparticipação';
export const longSubject = 'Autorização de procedimento cirúrgico ambulatorial com acompanhamento de anestesista';
export const longMessage =
  'Sua solicitação foi registrada e será analisada em até 10 dias úteis. Acompanhe a resposta pelo aplicativo: se faltar algum documento, avisaremos por aqui.';

export const nothing = () => {};
