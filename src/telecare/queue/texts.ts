import { getParametrosCabineAtendimento, getParametrosProntoAtendimento } from '../../core/config/selectors';
import { textsOver } from '../../core/config/texts';
import type { RootState } from '../../core/store';

/** What members read of their place in a queue where the operator hasn't written a text. */
const own = {
  tituloAguardandoFilaEspera: 'Você está na fila',
  textoAguardandoFilaEspera: 'Mantenha o telefone por perto: avisamos quando chegar a sua vez.',
  tituloProximoFilaEspera: 'Você é o próximo!',
  textoProximoFilaEspera: 'Mantenha o telefone por perto: o atendimento já vai começar.',
  textoBoxProximoCabineAtendimento: 'Dirija-se à cabine de atendimento.',
  labelBotaoEntrarTelesconsultaFilaEspera: 'IR PARA A SALA DE ESPERA',
  labelBotaoVoltarFilaEspera: 'VOLTAR AO INÍCIO',
  textoRodapeFilaEspera: 'Detalhes',
  labelBotaoVoltarListaConsultas: 'VER CONSULTAS',
  labelBotaoCancelarProntoAtendimento: 'CANCELAR ATENDIMENTO',
};

const layUrgentCare = textsOver(own);
const layBooth = textsOver(own);

export const getTextosProntoAtendimento = (state: RootState) => layUrgentCare(getParametrosProntoAtendimento(state));
export const getTextosFilaCabine = (state: RootState) => layBooth(getParametrosCabineAtendimento(state));
