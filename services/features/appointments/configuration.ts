import { calls } from '../../helpers/calls.ts';
import { memberEntry } from '../../helpers/entry.ts';
import type { Configuration } from '../../server/configuration.ts';
import { brisalvaTexts, zelumarTexts } from './texts.ts';

const rotas = calls('kxHub', {
  listaConsultas: '/consultas/lista',
  detalheConsulta: '/consultas/detalhe',
  confirmarConsulta: '/consultas/confirmar',
  cancelarConsulta: '/consultas/cancelar',
  listaLocaisAtendimento: '/consultas/locais',
  listaEspecialidades: '/consultas/especialidades',
  listaEspecialidadesPA: '/consultas/pronto-atendimento/especialidades',
  listaAgendasProfissionais: '/consultas/horarios',
  gravarConsulta: '/consultas/marcar',
  gravarConsultaPA: '/consultas/pronto-atendimento/entrar',
  permissoesBeneficiarios: '/consultas/pacientes',
  alteraResponsavelAtendimento: '/consultas/responsavel',
});

/**
 * All on at Zelumar, all off at Brisalva, except the two kinds of booking: the other switches only matter if those are
 * on. The last one is the other way round: it shows only while it is off, in a list that Brisalva lacks. Urgent care
 * needs `utilizaTelecare`, which Brisalva lacks too.
 */
const switches = (on: boolean) => ({
  ativaAgendamentoConsultaPresencial: true,
  ativaAgendamentoTeleconsulta: true,
  ativaFaleComMedico: on,
  exibeSalaEsperaApenasResponsavel: on,
  permiteAlterarResponsavelAtendimento: on,
  utilizaSelecaoEspecialidadesPA: on,
  ativaBuscaProfissionais: on,
  exibeBuscaTelaTipoServico: on,
  exibeCardLocalIndefinido: on,
  utilizaFluxoIndicacaoResponsavel: on,
  permiteResponsavelMenorIdade: !on,
});

export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      // Minhas consultas
      '53': {
        rotas,
        parametros: {
          ...switches(true),
          rangeDataListaConsultas: 6,
          quantidadeItensLista: 3,
          tempoPermitirConfirmarPresencaMinutos: 2880,
          tempoToleranciaConfirmarPresencaMinutos: 15,
          tempoPermitirExibicaoBotaoTeleconsulta: 30,
          tempoExibicaoEntrarTeleconsulta: 60,
          minutoExibicaotextoDetalheTeleconsultaBreve: 60,
          idTermoUsoConsultaVideo: '1202',
          idTermoUsoProntoAtendimento: '1202',
          ordemLocalEspecialidades: 1,
          maxDiasVerMais: 7,
          textos: zelumarTexts,
        },
      },
    },
  },
  brisalva: {
    dashBoard: [memberEntry('53', 'consultas', 'Agenda da família', 'Dash_eventos')],
    funcionalidades: {
      '53': {
        rotas,
        parametros: {
          ...switches(false),
          rangeDataListaConsultas: '3',
          idTermoUsoConsultaVideo: '2354',
          ordemLocalEspecialidades: 2,
          textos: brisalvaTexts,
        },
      },
    },
  },
};
