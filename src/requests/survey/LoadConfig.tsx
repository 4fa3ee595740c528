import { useEffect, useEffectEvent, useState } from 'react';
import { LoadingOpacity } from '../../components';
import { getClientKeyFormuilder } from '../../core/config';
import { askToWait } from '../../core/navigation/outcome';
import type { StackScreenProps } from '../../core/navigation/routes';
import { store, useDispatch, useSelector } from '../../core/store';
import { getTemplateData } from './api';
import { ErrorTemplatePesquisa } from './ErrorTemplatePesquisa';
import type { TemplatePesquisaRoutes } from './routes';
import { SurveyPage } from './SurveyPage';
import { getLoading, loadConfig, resetState } from './slice';
import type { TemplatePesquisa } from './types';
import { useFetchTemplate } from './useFetchTemplate';
import { useTemplateSolicitacao } from './useTemplateSolicitacao';

export function LoadConfig({ route, navigation }: StackScreenProps<TemplatePesquisaRoutes, 'LoadConfig'>) {
  const idRegistro = route.params?.idRegistro;

  // A notification may open a survey over another one, whose step then leaves the stack.
  // While that one is being sent, it stays.
  const [isRefused] = useState(() => getLoading(store.getState()));
  const begin = useEffectEvent(() => {
    if (isRefused) {
      navigation.goBack();
      askToWait();
    } else if (navigation.getState().routes.length > 1) navigation.reset({ index: 0, routes: [route] });
  });
  useEffect(() => begin(), []);

  if (isRefused) return null;
  return <Loader key={String(idRegistro)} idRegistro={idRegistro} />;
}

function Loader({ idRegistro }: { idRegistro: unknown }) {
  const dispatch = useDispatch();
  const clientKey = useSelector(getClientKeyFormuilder);
  const { navigateToFirstStep } = useTemplateSolicitacao();
  const templateData = getTemplateData(idRegistro);
  const { config, error, refetch } = useFetchTemplate(templateData);

  const begin = useEffectEvent((loaded: TemplatePesquisa) => {
    dispatch(loadConfig({ config: loaded, templateData: templateData ?? {}, clientKey }));
    navigateToFirstStep();
  });
  useEffect(() => void dispatch(resetState()), [dispatch]);
  useEffect(() => config && begin(config), [config]);

  return (
    <SurveyPage>
      {error ? <ErrorTemplatePesquisa error={error} callback={refetch} /> : <LoadingOpacity carregando />}
    </SurveyPage>
  );
}
