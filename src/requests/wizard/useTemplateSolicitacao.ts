import { useRoute } from '@react-navigation/native';
import { judgeSending } from '../../core/http';
import { type Outcome, toFailure } from '../../core/navigation/outcome';
import { useStackNavigation } from '../../core/navigation/routes';
import { store, useDispatch, useSelector } from '../../core/store';
import type { FormValues } from '../../forms';
import { useSending } from '../../ui/hooks';
import { listsOf } from '../lists/requestLists';
import { findConfigFormulario, hasEntradasMultiplas, toStepRecord } from './accessors';
import type { TemplateSolicitacaoRoutes } from './routes';
import {
  addFormularioSolicitacao,
  addFormularioTipoSolicitacao,
  finalizarSolicitacao,
  getConfigTemplateSolicitacao,
  getSendingSolicitacao,
  removerAllFormularioSolicitacao,
  removerAllFormularioTipoSolicitacao,
  removerFormularioSolicitacao,
  removerFormularioTipoSolicitacao,
  setLoadingSolicitacao,
  setStepValues,
} from './slice';
import { sendSolicitacao } from './submission';
import { EnumTipoStepSolicitacao, type StepRecord, type StepValue, type TemplateSolicitacaoConfig } from './types';

type StepScreen = Exclude<keyof TemplateSolicitacaoRoutes, 'TemplateSolicitacao' | 'EncerramentoSolicitacao'>;

const ofForm = {
  add: addFormularioSolicitacao,
  remove: removerFormularioSolicitacao,
  removeAll: removerAllFormularioSolicitacao,
};
const ofKind = {
  add: addFormularioTipoSolicitacao,
  remove: removerFormularioTipoSolicitacao,
  removeAll: removerAllFormularioTipoSolicitacao,
};

const selectFormScreen = (record: StepRecord) =>
  hasEntradasMultiplas(findConfigFormulario(record)) ? 'MultiplasEntradasSolicitacao' : 'FormularioSolicitacao';

/** For the screen of a step: stores its value, opens the next step, and sends the request at the end. */
export function useTemplateSolicitacao(step: number) {
  const dispatch = useDispatch();
  const navigation = useStackNavigation<TemplateSolicitacaoRoutes>();
  const { key } = useRoute();
  const config = useSelector(getConfigTemplateSolicitacao);
  const record = toStepRecord(config, step);
  const ultimoStep = (config.steps?.length ?? 0) - 1;
  const isBeforeClosing = step + 1 === ultimoStep;
  const answers = record.tipo === EnumTipoStepSolicitacao.tipoSolicitacao ? ofKind : ofForm;

  /** Ignores taps after another screen has opened, or while the request is being sent. */
  const once =
    <Given extends unknown[]>(action: (...given: Given) => unknown) =>
    (...given: Given) => {
      const isOnTop = navigation.getState().routes.at(-1)?.key === key;
      if (isOnTop && !getSendingSolicitacao(store.getState())) action(...given);
    };

  const open = (screen: StepScreen, index: number, replace = false) =>
    replace ? navigation.replace(screen, { step: index }) : navigation.push(screen, { step: index });

  const { send } = useSending(async (sent: TemplateSolicitacaoConfig): Promise<Outcome> => {
    const response = judgeSending(await sendSolicitacao());
    const changes = listsOf(sent.idFuncionalidade);
    if (!response.status) return { ...toFailure(response), changes };
    const { titulo = 'Solicitação enviada', descricao, mostraProtocolo } = toStepRecord(sent, ultimoStep);
    const protocolo = mostraProtocolo ? response.data.data?.protocolo : undefined;
    return {
      done: { title: titulo, message: descricao, protocolo },
      result: { name: 'EncerramentoSolicitacao', params: { titulo, mensagem: descricao, protocolo }, closes: 'steps' },
      changes,
    };
  });

  /** Sends the request and then clears it from the state, even if the member has left the wizard. */
  async function finish() {
    const readConfig = () => getConfigTemplateSolicitacao(store.getState());
    const sent = readConfig();
    dispatch(setLoadingSolicitacao(true));
    const isSent = await send(sent);
    // If the list has closed or the session has ended meanwhile, the state may hold another request.
    if (readConfig() === sent) dispatch(isSent ? finalizarSolicitacao() : setLoadingSolicitacao(false));
  }

  return {
    isBeforeClosing,
    getConfig: config,
    getConfigStep: record,
    getPerfilFuncionalidade: config.configFuncionalidade?.parametros?.dashboard?.perfilUsuario,
    getTextButton: isBeforeClosing ? 'ENVIAR' : 'PRÓXIMO',
    setStepValue: once((value: StepValue) => dispatch(setStepValues({ value, step }))),
    addFormulario: once((value: FormValues) => dispatch(answers.add({ value, step }))),
    removerFormulario: once((value: number) => dispatch(answers.remove({ value, step }))),
    removerAllFormulario: once(() => dispatch(answers.removeAll({ step }))),
    goToNextStep: once((replace?: boolean) =>
      isBeforeClosing ? finish() : open('StepTemplateSolicitacao', step + 1, replace),
    ),
    goToForm: once((given?: StepRecord, replace?: boolean) => open(selectFormScreen(given ?? record), step, replace)),
    goToNewEntry: once(() => open('FormularioSolicitacao', step)),
    goToIntrucoes: once(() => open('InformativoTipoSolicitacao', step)),
    voltar: once(() => navigation.goBack()),
  };
}
