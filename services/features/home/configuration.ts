import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';

const lista = (path: string) => calls('kxHub', { lista: path });

export const configuration: Configuration = {
  zelumar: {
    // Every box of the feed, in the order in which they show.
    home: {
      apresentaFoto: true,
      slots: [
        {
          padrao: {
            tipo: '8006',
            parametros: {
              textos: {
                titulo: 'Facilite seu dia a dia',
                tituloRecursoBiometria: 'Entre com a biometria.',
                textoRecursoBiometria: 'Abra o aplicativo sem digitar a senha.',
              },
            },
          },
        },
        { padrao: { tipo: '8005' } },
        { padrao: { tipo: '8000', parametros: { titulo: 'Acesso rápido' } } },
        {
          padrao: {
            tipo: '8004',
            rotas: calls('kxHub', {
              listaConsultas: '/consultas/lista',
              confirmarConsulta: '/consultas/confirmar',
              cancelarConsulta: '/consultas/cancelar',
            }),
            parametros: {
              titulo: 'Próximas consultas',
              // Marina has three today; the fourth waits for her confirmation.
              quantidadeItensLista: 4,
              exibeOpcoesAgendamento: true,
              iconeProntoAtendimento: 'Dash_headset',
              iconeAgendarConsulta: 'Dash_consulta',
              textos: {
                tituloItemProntoAtendimento: 'Pronto atendimento',
                subtituloItemProntoAtendimento: 'Por vídeo, agora',
                tituloItemAgendamento: 'Marcar consulta',
                subtituloItemAgendamento: 'Na clínica ou por vídeo',
              },
            },
            funcionalidadeVinculadaConfig: {
              parametros: {
                rangeDataListaConsultas: 6,
                ativaAgendamentoConsultaPresencial: true,
                ativaAgendamentoTeleconsulta: true,
                ativaFaleComMedico: true,
                exibeSalaEsperaApenasResponsavel: true,
                tempoPermitirConfirmarPresencaMinutos: 2880,
                tempoToleranciaConfirmarPresencaMinutos: 15,
                tempoPermitirExibicaoBotaoTeleconsulta: 30,
                tempoExibicaoEntrarTeleconsulta: 60,
              },
            },
          },
        },
        {
          padrao: {
            tipo: '8001',
            rotas: lista('/boletos/lista'),
            parametros: { titulo: 'Boletos em aberto', ordemPrioridade: 'A;P' },
            funcionalidadeVinculadaConfig: { parametros: { exibicaoVencimento: 1, exibicaoValor: 3 } },
          },
        },
        {
          padrao: {
            tipo: '8002',
            rotas: lista('/coparticipacao/resumo'),
            parametros: { titulo: 'Coparticipação mensal' },
          },
        },
        {
          padrao: { tipo: '8003', rotas: lista('/solicitacoes/lista'), parametros: { titulo: 'Últimas solicitações' } },
        },
      ],
    },
  },
};
