import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Comunicador, type LoadedForm } from './Comunicador';
import { isSameValue } from './events';
import { FormPage } from './page/FormPage';
import { getFormState, setParams, store } from './store';
import { Survey } from './survey/Survey';
import type { FormBuilderParams, FormResponse } from './types';
import { ErrorComponent, LoadingOpacity, NotAvailable } from './ui';

interface AppProps {
  params: FormBuilderParams;
}

/** Which form is shown and what fills it. The same values in a new record are no change. */
const contentOf = ({
  idForm,
  idSurvey,
  idData,
  clientKey,
  enviroment,
  json,
  quantidadeComponents,
}: FormBuilderParams) => JSON.stringify([idForm, idSurvey, idData, clientKey, enviroment, json, quantidadeComponents]);

/** A new session token or colour reaches a form that is shown, and costs the member not a word. */
function updateForm(params: FormBuilderParams, id: string) {
  const form = getFormState(id);
  if (!form) return;
  const { auth, primaryColor, errorColor, alertColor } = form;
  const next = {
    auth: { ...auth, ...params.auth },
    primaryColor: params.primaryColor || primaryColor,
    errorColor: params.errorColor || errorColor,
    alertColor: params.alertColor || alertColor,
  };
  if (!isSameValue({ auth, primaryColor, errorColor, alertColor }, next)) store.dispatch(setParams(next, id));
}

/** Shows a form or survey. One that the screen has loaded already is drawn as it is. */
export const App = ({ params }: AppProps) => <LoadedApp key={contentOf(params)} params={params} />;

function LoadedApp({ params }: AppProps) {
  const [result, setResult] = useState<FormResponse<LoadedForm> | null>(null);
  const { formReduxId = params.idForm || params.idSurvey || '' } = result?.data ?? {};

  const load = () => {
    setResult(null);
    new Comunicador(params).carregarForm(true, params.json).then(setResult);
  };
  const start = useEffectEvent(load);
  // Before the first drawing: a form that is there already shows at once.
  useLayoutEffect(() => {
    start();
  }, []);
  useEffect(() => updateForm(params, formReduxId), [params, formReduxId]);

  if (!result) {
    return (
      <View style={styles.loading}>
        <LoadingOpacity idForm={formReduxId} />
      </View>
    );
  }
  if (!result.status) return <ErrorComponent idForm={formReduxId} callback={load} />;
  if (params.idSurvey) return <Survey {...params} idSurvey={formReduxId} />;
  if (params.readOnly) return <NotAvailable what="A consulta deste formulário" />;
  return <FormPage params={{ ...params, formReduxId }} />;
}

const styles = StyleSheet.create({ loading: { flexGrow: 1, height: 300 } });
