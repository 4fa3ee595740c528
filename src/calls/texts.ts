import { getParametrosTelecare } from '../core/config/selectors';
import type { RootState } from '../core/store';

const read = (state: RootState, key: string) => getParametrosTelecare(state)?.[key];

const text = (key: string) => (state: RootState) => {
  const value = read(state, key);
  return typeof value === 'string' ? value : undefined;
};

const textOr = (key: string, standard: string) => (state: RootState) => text(key)(state) || standard;

const id = (key: string) => (state: RootState) => {
  const value = read(state, key);
  return typeof value === 'number' ? String(value) : text(key)(state);
};

const minutes = (key: string) => (state: RootState) => {
  const value = Number.parseInt(String(read(state, key)), 10);
  return Number.isNaN(value) ? undefined : value;
};

const flag = (key: string) => (state: RootState) => {
  const value = read(state, key);
  return typeof value === 'boolean' ? value : undefined;
};

export const getTextoCameraDesabilitada = textOr('textoCameraDesabilitada', 'A câmera do profissional está desligada');
export const getTextoBotaoEntrarConsulta = textOr('textoBotaoEntrarConsulta', 'ENTRAR NA CONSULTA');
export const getTextoBotaoSalaEspera = textOr('textoBotaoSalaEspera', 'IR PARA A SALA DE ESPERA');
export const getTextoBemVindoSalaEspera = textOr(
  'textoBemVindoSalaEspera',
  'Você está na sala de espera. O atendimento começa quando o profissional entrar.',
);
export const getTextoBemVindoSalaEsperaPA = text('textoBemVindoSalaEsperaPA');
export const getTextoAguardandoAtendimentoSalaEspera = text('textoAguardandoAtendimentoSalaEspera');
export const getTextoTeleconsultaIniciada = text('textoTeleconsultaIniciada');
export const getTextoAguardandoAtendimentoSalaEsperaPA = text('textoAguardandoAtendimentoSalaEsperaPA');
export const getTextoInfoAguardandoAtendimentoSalaEsperaPA = text('textoInfoAguardandoAtendimentoSalaEsperaPA');
export const getTextoAguardandoAtendimentoSalaEsperaAPS = text('textoAguardandoAtendimentoSalaEsperaAPS');
export const getTextoTeleconsultaIniciadaAPS = text('textoTeleconsultaIniciadaAPS');
export const getTextoTipoProfissional = text('textoTipoProfissional');
export const getTextoSalaEsperaPermissao = textOr(
  'textoSalaEsperaPermissao',
  'Para participar da teleconsulta, permita o uso da câmera e do microfone.',
);
export const getTituloSalaEsperaPermissao = textOr('tituloSalaEsperaPermissao', 'Câmera e microfone');
export const getTextoBotaoPermissaoTelecare = textOr('textoBotaoPermissaoTelecare', 'PERMITIR CÂMERA E MICROFONE');
export const getTituloTelaPermissaoTelecare = textOr('tituloTelaPermissaoTelecare', 'Câmera e microfone');
export const getTextoTelaPermissaoTelecare = textOr(
  'textoTelaPermissaoTelecare',
  'Para participar da teleconsulta, permita o uso da câmera e do microfone.',
);
export const getMinutosObterAutorizacaoTeleconsulta = minutes('minutosObterAutorizacaoTeleconsulta');
export const getTituloErroTeleconsultaNaoAutorizada = textOr(
  'tituloErroTeleconsultaNaoAutorizada',
  'Teleconsulta não autorizada',
);
export const getTextoErroTeleconsultaNaoAutorizada = text('textoErroTeleconsultaNaoAutorizada');
export const getVerificaAutorizacaoPA = flag('verificaAutorizacaoPA');
export const getIdQuestionarioAvaliacaoTeleconsulta = id('idQuestionarioAvaliacaoTeleconsulta');
export const getIdQuestionarioAvaliacaoPA = id('idQuestionarioAvaliacaoPA');
export const getExibeAvaliacaoTeleconsulta = flag('exibeAvaliacaoTeleconsulta');
export const getExibeAvaliacaoPA = flag('exibeAvaliacaoPA');
/** @public */
export const getTituloAvaliacaoTeleconsulta = text('tituloComponenteAvaliacaoTeleconsulta');
/** @public */
export const getSubtituloAvaliacaoTeleconsulta = text('subtituloComponenteAvaliacaoTeleconsulta');
/** @public */
export const getTextoBotaoAvaliacaoTeleconsulta = text('textoBotaoComponenteAvaliacaoTeleconsulta');
export const getTituloEncerramentoAvaliacaoTeleconsulta = textOr(
  'tituloEncerramentoAvaliacaoTeleconsulta',
  'Obrigado pela avaliação!',
);
export const getSubtituloEncerramentoAvaliacaoTeleconsulta = text('subtituloEncerramentoAvaliacaoTeleconsulta');
export const getTextoConectandoChamada = textOr('textoConectandoChamada', 'Conectando ao profissional...');
export const getTextoRetornarAtendimentoTelecare = textOr(
  'textoRetornarAtendimentoTelecare',
  'Você tem uma teleconsulta em andamento. Deseja voltar para ela?',
);
export const getPeriodoMaximoRetornarAtendimentoTelecareMinutos = minutes(
  'periodoMaximoRetornarAtendimentoTelecareMinutos',
);
export const getTituloAtendimentoInterrompido = textOr('tituloAtendimentoInterrompido', 'Atendimento interrompido');
export const getTextoAtendimentoInterrompido = textOr(
  'textoAtendimentoInterrompido',
  'A conexão caiu. Mantenha o telefone por perto: o profissional pode chamar de novo.',
);
export const getTituloAtendimentoFinalizado = textOr('tituloAtendimentoFinalizado', 'Atendimento finalizado');
export const getTituloAvisoRestricaoSalaEspera = textOr('tituloAvisoAcessoRestrito', 'Acesso restrito');
export const getTextoAvisoRestricaoSalaEspera = textOr(
  'textoAvisoAcessoRestrito',
  'Somente a pessoa responsável pelo atendimento pode entrar nesta sala de espera.',
);
export const getInfoTextoAvisoRestricaoSalaEspera = text('textoInfoAvisoAcessoRestrito');
export const getTituloAvisoCancelarAvaliacao = textOr('tituloAvisoCancelarAvaliacao', 'Cancelar avaliação');
export const getTextoAvisoCancelarAvaliacao = textOr(
  'textoAvisoCancelarAvaliacao',
  'Tem certeza que deseja cancelar a avaliação? Isto não poderá ser desfeito.',
);
export const getTextoBotaoAvisoCancelarAvaliacao = textOr('textoBotaoAvisoCancelarAvaliacao', 'CANCELAR');

export const attendanceCancelled = { title: 'Atenção', message: 'Seu atendimento foi cancelado!' };

/** Shown if the member has moved to another screen when their place in the queue is confirmed. */
export const queueEntered = { title: 'Pronto Atendimento', message: 'Você está na fila' };
