import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Comunicador, type LoadedForm } from './Comunicador';
import { isSameValue } from './events';
import { FormPage } from './page/FormPage';
import { FormReadOnlyPage } from './readOnly/FormReadOnlyPage';
import { getFormState, setParams, store } from './store';
import { Survey } from './survey/Survey';
import type { FormBuilderParams, FormResponse, FormValues } from './types';
import { ErrorComponent, LoadingOpacity } from './ui';

interface AppProps {
  params: FormBuilderParams;
}

interface Loaded extends FormResponse<LoadedForm> {
  savedAnswers?: FormValues | null;
}

/**
 * Identifies the form and the data that fill it. Compared as text, so that a new record with the same values counts as
 * equal.
 */
const contentOf = ({ idForm, idSurvey, idData, clientKey, enviroment, json }: FormBuilderParams) =>
  JSON.stringify([idForm, idSurvey, idData, clientKey, enviroment, json]);

/** Passes a new session token or colour to an open form, and keeps what was typed. */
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

/** Shows a form or survey. If the screen has loaded it already, it is not fetched again. */
export const App = ({ params }: AppProps) => <LoadedApp key={contentOf(params)} params={params} />;

function LoadedApp({ params }: AppProps) {
  const [result, setResult] = useState<Loaded | null>(null);
  const { formReduxId = params.idForm || params.idSurvey || '' } = result?.data ?? {};

  const load = () => {
    setResult(null);
    const comunicador = new Comunicador(params);
    // A form that is only read may still hold the values of another record, so it is filled anew.
    const json = params.json ?? (params.readOnly && params.idData ? {} : null);
    comunicador
      .carregarForm(true, json)
      .then((loaded) => setResult({ ...loaded, savedAnswers: comunicador.savedAnswers }));
  };
  const start = useEffectEvent(load);
  // A layout effect, so that a form that is already loaded shows in the first frame.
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
  if (params.readOnly) {
    const formData = params.idData ? result.savedAnswers : params.formData;
    return <FormReadOnlyPage params={{ ...params, formReduxId, formData }} />;
  }
  return <FormPage params={{ ...params, formReduxId }} />;
}

const styles = StyleSheet.create({ loading: { flexGrow: 1, height: 300 } });
