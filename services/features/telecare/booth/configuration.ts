/*
 * Gives the app the texts, dashboard entry and addresses for being attended in a booth. The
 * waiting texts belong to the whole application, while those of the steps before the queue are
 * parameters of function 57. That number appears in the dashboard entry and as the key of the
 * function, so change both together. The two paths must match the booth routes, and the contact
 * form's id is read from the booking forms so that it can't drift from them.
 */
import { calls } from '../../../helpers/calls.ts';
import { memberEntry } from '../../../helpers/entry.ts';
import type { Configuration } from '../../../server/configuration.ts';
import { contactFormsOf } from '../../booking/flow/forms.ts';

/**
 * Two states are covered, waiting in line and being next, each with its own title and text.
 */
const queueTexts = {
  tituloAguardandoFilaEspera: 'Você está na fila da cabine',
  textoAguardandoFilaEspera:
    'Fique por perto. Sua posição muda aqui sozinha, e você pode continuar usando o aplicativo.',
  tituloProximoFilaEspera: 'Você é o próximo!',
  textoProximoFilaEspera: 'A cabine está sendo higienizada para receber você.',
  textoBoxProximoCabineAtendimento: 'Vá até a cabine e entre quando a luz da porta ficar verde.',
  labelBotaoEntrarTelesconsultaFilaEspera: 'Entrar na sala de espera',
  labelBotaoVoltarFilaEspera: 'Voltar ao início',
  textoRodapeFilaEspera: 'Ver o resumo do pedido',
};

/**
 * These follow the person from choosing a booth through confirming contacts and scanning the code
 * to the booth's details. The place of the code, beside the door, is also named in the refusal of
 * findBooth, so keep the two in step.
 */
const textos = {
  tituloTelaNovaConsulta: 'Seja atendido em uma cabine',
  tituloBoxCabineAtendimento: 'Cabine de atendimento',
  subtituloBoxCabineAtendimento:
    'Um espaço reservado, com aparelhos de medição, para falar por vídeo com um médico sem marcar horário.',
  textoBotaoCabineAtendimento: 'Estou em uma cabine',
  tituloTelaConfirmarDadosPaciente: 'Confirme seus contatos',
  subtituloTelaConfirmarDadosPaciente: 'É por eles que você recebe receitas e atestados depois da consulta.',
  textoBotaoConfirmarDadosPaciente: 'Continuar',
  tituloTelaLeitorQRCode: 'Código da cabine',
  textoPrincipalTelaLeitorQRCode: 'Aponte a câmera para o código',
  textoDescricaoTelaLeitorQRCode: 'Ele fica ao lado da porta da cabine. Assim sabemos onde você está.',
  textoBotaoTelaLeitorQRCode: 'Abrir a câmera',
  textosInfoDetalheCabine: 'O tempo é uma estimativa. Em uma emergência, não espere: ligue 192.',
  textoBotaoTelaDetalheCabine: 'Quero ser atendido',
  tituloErro: 'A cabine não respondeu',
  textoErro: 'Tente de novo em instantes.',
};

/** Brisalva has no booths. */
export const configuration: Configuration = {
  zelumar: {
    aplicacao: { cabineAtendimento: queueTexts },
    dashBoard: [memberEntry('57', 'cabine', 'Cabine de atendimento', 'Dash_tempo_espera')],
    funcionalidades: {
      '57': {
        rotas: calls('kxHub', {
          cabineAtendimentoDetalhes: '/cabine/detalhes',
          cabineAtendimentoGravarConsulta: '/cabine/entrar',
        }),
        parametros: {
          formularios: { formularioConfirmarDadosPaciente: contactFormsOf.zelumar.formularioValidarDados.id },
          textos,
        },
      },
    },
  },
};
