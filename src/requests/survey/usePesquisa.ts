import { useRoute } from '@react-navigation/native';
import { show } from '../../core/alert';
import { mensagensPadrao } from '../../core/messages';
import type { Outcome } from '../../core/navigation/outcome';
import { useStackNavigation } from '../../core/navigation/routes';
import { useUnsent } from '../../core/navigation/unsent';
import { store, useDispatch } from '../../core/store';
import type { ResponseApi } from '../../core/types';
import { retryButtons, useSending } from '../../ui/hooks';
import { enviarPesquisa } from './api';
import { EnumRotasTemplatePesquisa, type TemplatePesquisaRoutes } from './routes';
import {
  findStep,
  getActiveStep,
  getConfig,
  getLoading,
  getPayloadEnvio,
  getSteps,
  incrementStep,
  setError,
  setLoading,
} from './slice';
import type { PayloadEnvioPesquisa, StepPesquisa } from './types';

type Screen = keyof TemplatePesquisaRoutes;

const screens = new Map<string | undefined, Screen>([
  ['termo_uso', EnumRotasTemplatePesquisa.TERMO_USO],
  ['form_identificacao', EnumRotasTemplatePesquisa.FORM_IDENTIFICACAO],
  ['questionario', EnumRotasTemplatePesquisa.QUESTIONARIO],
]);

/** For a survey whose closing step has no title. */
export const TITULO_ENVIADA = 'Pesquisa enviada';

export const findScreen = (step?: StepPesquisa) => screens.get(step?.tipo);

/** Moves through the survey's steps. The stack holds one screen at a time, so going back always closes the survey. */
export function usePesquisa() {
  const dispatch = useDispatch();
  const navigation = useStackNavigation<TemplatePesquisaRoutes>();
  const { key } = useRoute();
  const open = (name: Screen) => navigation.reset({ index: 0, routes: [{ name }] });
  const isShown = () => navigation.getState().routes.at(-1)?.key === key;
  // Forms of earlier steps are closed, so their unsent answers exist only in the state.
  useUnsent('form', () => getPayloadEnvio(store.getState()).steps.length > 0);

  const { send } = useSending(
    async (payload: PayloadEnvioPesquisa, config: ReturnType<typeof getConfig>): Promise<Outcome> => {
      // The survey may have been closed or replaced by another one.
      const isHeld = () => getConfig(store.getState()) === config;
      const setSending = (loading: boolean, error: ResponseApi | null) => {
        if (!isHeld()) return;
        dispatch(setLoading(loading));
        dispatch(setError(error));
      };
      setSending(true, null);
      const { error } = await enviarPesquisa(payload);
      setSending(false, error);
      if (error) {
        // After the survey has closed, only this alert can send the answers again.
        const buttons = isHeld() ? undefined : retryButtons(() => void send(payload, config));
        const whenLost = 'Suas respostas podem ter sido registradas. Para ter certeza, envie de novo.';
        return { failed: { title: 'Atenção', message: error.message, buttons }, response: error, whenLost };
      }
      const { titulo = TITULO_ENVIADA, descricao } = findStep(config, 'encerramento')?.parametros ?? {};
      return {
        done: { title: titulo, message: descricao },
        result: { name: EnumRotasTemplatePesquisa.ENCERRAMENTO, closes: 'steps' },
      };
    },
  );

  function navigateToFirstStep() {
    const screen = findScreen(getSteps(store.getState())?.[0]);
    if (screen) open(screen);
  }

  function navigateToNextStep() {
    const state = store.getState();
    const steps = getSteps(state);
    if (!steps || !isShown() || getLoading(state)) return;
    const next = getActiveStep(state) + 1;
    if (next >= steps.length - 1) return void send(getPayloadEnvio(state), getConfig(state));
    const screen = findScreen(steps[next]);
    if (!screen) return show({ title: 'Atenção', message: mensagensPadrao.mensagemErroApi });
    dispatch(incrementStep());
    open(screen);
  }

  function resetNavigation() {
    if (navigation.isFocused()) navigation.getParent()?.goBack();
  }

  return { navigateToFirstStep, navigateToNextStep, resetNavigation };
}
