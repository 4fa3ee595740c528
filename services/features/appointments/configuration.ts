import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      // Minhas consultas
      '53': {
        rotas: calls('kxHub', {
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
        }),
        parametros: {
          rangeDataListaConsultas: 6,
          quantidadeItensLista: 3,
          ativaAgendamentoConsultaPresencial: true,
          ativaAgendamentoTeleconsulta: true,
          ativaFaleComMedico: true,
          tempoPermitirConfirmarPresencaMinutos: 2880,
          tempoToleranciaConfirmarPresencaMinutos: 15,
          tempoPermitirExibicaoBotaoTeleconsulta: 30,
          tempoExibicaoEntrarTeleconsulta: 60,
          minutoExibicaotextoDetalheTeleconsultaBreve: 60,
          permiteAlterarResponsavelAtendimento: true,
          idTermoUsoConsultaVideo: '1202',
          idTermoUsoProntoAtendimento: '1202',
          ordemLocalEspecialidades: 1,
          ativaBuscaProfissionais: true,
          maxDiasVerMais: 7,
          textos: {
            tituloErro: 'Nenhuma consulta',
            textoErro: 'Marque sua próxima consulta por aqui.',
            textoVazioNenhumaConsultaHoje: 'Nada marcado para hoje.',
            textoVazioProximasConsultas: 'Nenhuma consulta marcada.',
            tituloTelaNovaConsulta: 'Como você quer ser atendido?',
            tituloBoxAgendarConsulta: 'Marcar consulta',
            subtituloBoxAgendarConsulta: 'Na clínica ou por vídeo, no dia que for melhor.',
            tituloBoxProntoAtendimento: 'Pronto atendimento',
            subtituloBoxProntoAtendimento: 'Fale por vídeo com um médico agora.',
            textoBotaoProntoAtendimento: 'Entrar na fila',
            tituloSelecaoPaciente: 'Para quem é a consulta?',
          },
        },
      },
    },
  },
};
