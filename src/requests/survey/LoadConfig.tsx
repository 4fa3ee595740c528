/*
 * Opens a survey: it loads the template for a record, checks that its steps can be shown, puts it
 * in the store and goes to the first step. LoadConfig first settles what happens to a survey that
 * is already open, and only then mounts Loader. Loader clears the old state, waits for the answer,
 * and shows either the loading view or the error with a retry.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { LoadingOpacity } from '../../components';
import { getClientKeyFormuilder } from '../../core/config';
import { responseError } from '../../core/http';
import { askToWait } from '../../core/navigation/outcome';
import type { StackScreenProps } from '../../core/navigation/routes';
import { store, useDispatch, useSelector } from '../../core/store';
import type { ResponseApi } from '../../core/types';
import { useAnswer } from '../../platform/answer/useAnswer';
import { needsNewerVersion, withClosing } from '../templateSteps';
import { fetchTemplate, getTemplateData } from './api';
import { ErrorTemplatePesquisa, UPGRADE_REQUIRED } from './ErrorTemplatePesquisa';
import type { TemplatePesquisaRoutes } from './routes';
import { SurveyPage } from './SurveyPage';
import { getLoading, loadConfig, resetState } from './slice';
import type { TemplateData, TemplatePesquisa } from './types';
import { findScreen, usePesquisa } from './usePesquisa';

export function LoadConfig({ route, navigation }: StackScreenProps<TemplatePesquisaRoutes, 'LoadConfig'>) {
  const idRegistro = route.params?.idRegistro;

  // A notification may open a survey while another one is open. The older one closes, unless it is being sent.
  const [isRefused] = useState(() => getLoading(store.getState()));
  // Refusal is decided once, at mount, so a sending that ends later doesn't change it. Otherwise
  // the routes of the older survey are dropped and only this one stays.
  const begin = useEffectEvent(() => {
    if (isRefused) {
      navigation.goBack();
      askToWait();
    } else if (navigation.getState().routes.length > 1) navigation.reset({ index: 0, routes: [route] });
  });
  useEffect(() => begin(), []);

  // Loader must not mount here, because it would reset the state of the survey being sent.
  if (isRefused) return null;
  // The key gives another record a new Loader, with a fresh attempt count and a cleared store.
  return <Loader key={String(idRegistro)} idRegistro={idRegistro} />;
}

interface Load {
  config?: TemplatePesquisa;
  error?: ResponseApi;
}

/** An unreadable record id or a template without a first screen counts as a failure. */
async function load(templateData?: TemplateData): Promise<Load> {
  if (!templateData) return { error: responseError() };
  const response = await fetchTemplate(templateData);
  if (!response.status) return { error: response };
  const given = response.data.steps;
  // An empty array passes this check and goes on to those below.
  if (!Array.isArray(given) || !given.every(Boolean)) return { error: responseError() };
  const steps = withClosing(given, findScreen);
  // Comes before the check of the first screen, so a survey for a newer version gets its own
  // message and not the plain failure.
  if (needsNewerVersion(steps, findScreen)) return { error: { ...responseError(), statusCode: UPGRADE_REQUIRED } };
  if (!findScreen(steps[0])) return { error: responseError() };
  return { config: { ...response.data, steps } };
}

/** Loads the template of a survey when the screen opens. Until then both the template and the error are undefined. */
function useFetchTemplate(templateData?: TemplateData) {
  const [attempt, setAttempt] = useState(0);
  // The attempt is the key of the answer: refetch turns '0' into '1', which asks for the template
  // again.
  const result = useAnswer(String(attempt), () => load(templateData));
  return { ...result, refetch: () => setAttempt(attempt + 1) };
}

function Loader({ idRegistro }: { idRegistro: unknown }) {
  const dispatch = useDispatch();
  const clientKey = useSelector(getClientKeyFormuilder);
  const { navigateToFirstStep } = usePesquisa();
  const templateData = getTemplateData(idRegistro);
  const { config, error, refetch } = useFetchTemplate(templateData);

  const begin = useEffectEvent((loaded: TemplatePesquisa) => {
    // The store must hold the template before the first step opens.
    dispatch(loadConfig({ config: loaded, templateData: templateData ?? {}, clientKey }));
    navigateToFirstStep();
  });
  // Stands before the effect that stores the template. Effects run in order, so this reset can't
  // wipe a loaded one.
  useEffect(() => void dispatch(resetState()), [dispatch]);
  useEffect(() => config && begin(config), [config]);

  return (
    <SurveyPage>
      {error ? <ErrorTemplatePesquisa error={error} callback={refetch} /> : <LoadingOpacity carregando />}
    </SurveyPage>
  );
}
