/*
 * Builds the plain actions that fill, send and clear the single booking record in the store.
 * Choices are set one by one; a request action then marks the record as loading, and a success or
 * failure action ends that state. `as const` keeps each `type` a literal, from which the reducer's
 * file derives its union of actions and narrows the payloads. Some payloads are merged into the
 * state as they are, so their keys must match the state's field names.
 */
import type { Rota, Talvez } from '../../core/types';
import type { ConfiguracoesAgenda } from '../types';
import type {
  ConsultaGravada,
  ContratoPermissoes,
  DadosNovaConsulta,
  Descrito,
  DiaAgenda,
  Horario,
  InicioAlteracaoResponsavel,
  Local,
  PessoaAgendamento,
  Profissional,
  ResponsavelAgendamento,
  Servico,
} from './types';

/**
 * What the worker needs to send a request and to find its way back to the screen that asked for
 * it.
 */
interface Pedido {
  /**
   * The key of the route that sends this. The worker opens the next screen from there, even if the member has gone
   * elsewhere.
   */
  remetente: string;
  /**
   * Optional, so a request can be built without a route, and whoever handles it has to deal with
   * that case.
   */
  rota?: Rota;
  /**
   * Only the two named fields are typed. Any other field is accepted as `unknown`, so a misspelt
   * name is not caught here.
   */
  body: { tipoAgenda?: string; paciente?: PessoaAgendamento; [campo: string]: unknown };
}

/** What the member may book. Needed when another booking follows this one. */
export const setConfiguracoesAgenda = (configuracoesAgenda: Talvez<ConfiguracoesAgenda>) =>
  ({ type: 'MINHAS_CONSULTAS:SET_CONFIGURACOES_AGENDA', payload: { configuracoesAgenda } }) as const;
/**
 * The reducer spreads this payload, like those of the next two setters with a person, straight
 * into the record. Renaming the key would store the value under a field that nobody reads.
 */
export const setTipoAgenda = (tipoAgenda: DadosNovaConsulta['tipoAgenda']) =>
  ({ type: 'MINHAS_CONSULTAS:SET_TIPO_AGENDA', payload: { tipoAgenda } }) as const;
export const setPaciente = (paciente: PessoaAgendamento) =>
  ({ type: 'MINHAS_CONSULTAS:SET_PACIENTE', payload: { paciente } }) as const;
export const setResponsavelAtendimento = (responsavelAtendimento: ResponsavelAgendamento) =>
  ({ type: 'MINHAS_CONSULTAS:SET_RESPONSAVEL_ATENDIMENTO', payload: { responsavelAtendimento } }) as const;
/**
 * The payload's `contato` is stored as `dadosContato`.
 */
export const setDadosContato = (contato: Record<string, unknown>) =>
  ({ type: 'MINHAS_CONSULTAS:SET_DADOS_CONTATO', payload: { contato } }) as const;
export const setEspecialidade = (especialidade: Descrito) =>
  ({ type: 'MINHAS_CONSULTAS:SET_ESPECIALIDADE', payload: { especialidade } }) as const;
export const setNomeProfissional = (nome: string) =>
  ({ type: 'MINHAS_CONSULTAS:SET_NOME_PROFISSIONAL', payload: { nome } }) as const;
/**
 * Clears the name and also the free times that a search by name found.
 */
export const limpaNomeProfissional = () => ({ type: 'MINHAS_CONSULTAS:LIMPA_NOME_PROFISSIONAL' }) as const;
export const setTipoServico = (servico: Servico) =>
  ({ type: 'MINHAS_CONSULTAS:SET_TIPO_SERVICO', payload: { servico } }) as const;
/**
 * Blanks only the service and keeps the specialty, whereas `cleanEspecialidade` blanks both.
 */
export const cleanTipoServico = () => ({ type: 'MINHAS_CONSULTAS:CLEAN_TIPO_SERVICO' }) as const;
export const cleanEspecialidade = () => ({ type: 'MINHAS_CONSULTAS:CLEAN_ESPECIALIDADE' }) as const;
export const cleanLocal = () => ({ type: 'MINHAS_CONSULTAS:CLEAN_LOCAL' }) as const;
/**
 * Settles the place and empties the list of offered places, so a later `searchLocal` has nothing
 * left to search.
 */
export const setLocal = (payload: { local: Local }) => ({ type: 'MINHAS_CONSULTAS:SET_LOCAL', payload }) as const;
/**
 * Keeps the offered places for `searchLocal` and takes back any place chosen before.
 */
export const setLocalIndefinido = (payload: { locais: Local[] }) =>
  ({ type: 'MINHAS_CONSULTAS:SET_LOCAL_INDEFINIDO', payload }) as const;
/**
 * Ids are compared strictly: 1 does not find a place whose id is '1'. Without a match the current
 * place stays.
 */
export const searchLocal = (payload: { idLocal?: Local['id'] }) =>
  ({ type: 'MINHAS_CONSULTAS:SEARCH_LOCAL', payload }) as const;
/**
 * Also fills in the professional's own place, if no place has been chosen yet.
 */
export const setProfissional = (profissional: Profissional) =>
  ({ type: 'MINHAS_CONSULTAS:SET_PROFISSIONAL', payload: { profissional } }) as const;
export const setAgenda = (agenda: Horario) => ({ type: 'MINHAS_CONSULTAS:SET_AGENDA', payload: { agenda } }) as const;
export const setDadosQuestionario = (questionarioData: object) =>
  ({ type: 'MINHAS_CONSULTAS:SET_DADOS_QUESTIONARIO', payload: { questionarioData } }) as const;
export const setBeneficiariosPermissoes = (beneficiarios: ContratoPermissoes[]) =>
  ({ type: 'MINHAS_CONSULTAS:SET_BENEFICIARIOS_PERMISSOES', payload: { beneficiarios } }) as const;

/**
 * With `fluxoAlteracaoResponsavel` set and an appointment in the answer, the member goes on to
 * choose the responsible person instead of seeing the final screen.
 */
export const gravarNovaConsulta = (payload: Pedido & { fluxoAlteracaoResponsavel?: boolean }) =>
  ({ type: 'MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA', payload }) as const;
/**
 * Shares the `loading` flag with an ordinary booking and has no outcome actions of its own. The
 * flag falls only with the success or failure below, or with `limpaFluxo`.
 */
export const gravarNovaConsultaProntoAtendimento = (payload: Pedido) =>
  ({ type: 'MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA_PRONTO_ATENDIMENTO', payload }) as const;
export const gravarNovaConsultaFailure = (error: string) =>
  ({ type: 'MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA_FAILURE', payload: { error } }) as const;
export const gravarNovaConsultaSuccess = (data: ConsultaGravada) =>
  ({ type: 'MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA_SUCCESS', payload: { data } }) as const;

/**
 * Clears the last error but leaves the times found earlier in place until an answer replaces them.
 */
export const fetchProfissionaisAgendas = (payload: Pedido) =>
  ({ type: 'MINHAS_CONSULTAS:FETCH_PROFISSIONAIS_AGENDAS', payload }) as const;
export const fetchProfissionaisAgendasSuccess = (data: DiaAgenda[]) =>
  ({ type: 'MINHAS_CONSULTAS:FETCH_PROFISSIONAIS_AGENDAS_SUCCESS', payload: { data } }) as const;
export const fetchProfissionaisAgendasFailure = (error: string) =>
  ({ type: 'MINHAS_CONSULTAS:FETCH_PROFISSIONAIS_AGENDAS_FAILURE', payload: { error } }) as const;
export const limpaProfissinaisAgendas = () => ({ type: 'MINHAS_CONSULTAS:CLEAN_PROFISSIONAIS_AGENDAS' }) as const;

/**
 * Resets the whole slice, including permissions, the last result and the loading flag. Whatever
 * the next booking needs must be set after this, not before.
 */
export const limpaFluxo = () => ({ type: 'MINHAS_CONSULTAS:LIMPA_FLUXO' }) as const;
/**
 * The fields are picked one by one because the reducer merges the payload whole, so extra fields
 * of `inicio` would end up in the state. A missing `ignoreChaveUnica` becomes null, which
 * overwrites the value of an earlier change.
 */
export const iniciaFluxoAlterarResponsavelAtendimento = (inicio: InicioAlteracaoResponsavel) =>
  ({
    type: 'MINHAS_CONSULTAS:INICIA_FLUXO_ALTERAR_REPONSAVEL_ATENDIMENTO',
    payload: {
      agenda: inicio.agenda,
      idMeeting: inicio.idMeeting,
      paciente: inicio.paciente,
      telaFinalizacaoAlteracaoResponsavel: inicio.telaFinalizacaoAlteracaoResponsavel,
      ignoreChaveUnica: inicio.ignoreChaveUnica ?? null,
    },
  }) as const;
/**
 * Merged into the change that is under way, so its appointment and patient stay.
 */
export const setResponsavelAtendimentoFluxoAlterarResponsavelAtendimento = (payload: {
  responsavelAtendimento: ResponsavelAgendamento;
}) => ({ type: 'MINHAS_CONSULTAS:SET_RESPONSAVEL_FLUXO_ALTERAR_REPONSAVEL_ATENDIMENTO', payload }) as const;
