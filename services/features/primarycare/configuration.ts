/*
 * Gives each operator's application the settings of the care programmes, under feature '61',
 * together with the addresses of its requests. One operator's settings are the base and the
 * other's are a copy with changes. The ids of pages, forms and terms come from the modules that
 * the rest of the feature uses too.
 */
import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';
import { enrolmentIds, formIds, pageIds } from './ids.ts';
import { paths } from './paths.ts';
import { termIds } from './terms.ts';
import { texts } from './texts.ts';

const rotas = calls('kxHub', paths);

/**
 * The base for both operators: a setting added here reaches the other one as well, unless it is
 * replaced there.
 */
const zelumar = {
  exibeSelecaoBeneficiario: true,
  idConteudoOrientacaoAdesao: pageIds.enrolment,
  idTermoUsoAdesao: termIds.zelumar,
  idTipoAtendimento: String(enrolmentIds.idTipoAtendimento),
  idQuestionario: enrolmentIds.idQuestionario,
  periodoEmDiasBuscaPassado: 90,
  periodoEmDiasBuscaFuturo: 180,
  exibeAtividadesCanceladas: true,
  quantidadeRespostasEvolucao: 10,
  // Without this screen a booking asks for the permissions of a call, and only this operator has a waiting room.
  exibeTelaSelecaoTipoAtendimento: false,
  tempoPermitirExibicaoBotaoTeleconsulta: 15,
  tempoExibicaoEntrarTeleconsulta: 30,
  minutoExibicaotextoDetalheTeleconsultaBreve: 60,
  exibeCardLocalIndefinido: true,
  exibeHorariosEquipeSaude: true,
  idFuncionalidadeChat: '9010',
  textoBotaoChatEquipeSaude: 'Conversar com a equipe',
  formularios: { idFormularioAdesao: formIds.zelumar.enrolment, idFormValidarDados: formIds.zelumar.contact },
  textos: texts,
};

/**
 * The spread must come first, so that the fields after it win. The two set to undefined take the
 * chat away from this operator. "formularios" is replaced as a whole, while "textos" keeps the
 * shared texts except for two.
 */
const brisalva = {
  ...zelumar,
  exibeSelecaoBeneficiario: false,
  idTermoUsoAdesao: termIds.brisalva,
  periodoEmDiasBuscaPassado: 30,
  periodoEmDiasBuscaFuturo: 60,
  exibeAtividadesCanceladas: false,
  quantidadeRespostasEvolucao: 5,
  exibeTelaSelecaoTipoAtendimento: true,
  exibeCardLocalIndefinido: false,
  exibeHorariosEquipeSaude: false,
  idFuncionalidadeChat: undefined,
  textoBotaoChatEquipeSaude: undefined,
  formularios: { idFormularioAdesao: formIds.brisalva.enrolment, idFormValidarDados: formIds.brisalva.contact },
  textos: { ...texts, tituloSucessoAdesao: 'Que bom ter você por perto!', labelBotaoEquipeSaude: 'Quem cuida de mim' },
};

/**
 * Both operators get the same "rotas" object.
 */
export const configuration: Configuration = {
  zelumar: { funcionalidades: { '61': { rotas, parametros: zelumar } } },
  brisalva: {
    funcionalidades: { '61': { rotas, parametros: brisalva } },
  },
};
