import { StyleSheet, View } from 'react-native';
import type { SurveyResult } from '../../../quillary';
import {
  getQuestionarioProntoAtendimento,
  getUtilizaSelecaoEspecialidadesPA,
  setDadosQuestionario,
  useConfigConsultas,
} from '../../appointments';
import { FormRenderizador } from '../../components';
import { useDispatch, useSelector } from '../../core/store';
import { PassedOver } from '../../ui/frame/PassedOver';
import { useStyles } from '../../ui/theme';
import { useBookingNavigation } from '../routes';
import { StepFrame } from '../StepFrame';

export function Questionario() {
  const styles = useStyles(getStyles);
  const dispatch = useDispatch();
  const navigation = useBookingNavigation();
  const config = useConfigConsultas();
  const idSurvey = useSelector(getQuestionarioProntoAtendimento);
  const utilizaSelecaoEspecialidadesPA = useSelector(getUtilizaSelecaoEspecialidadesPA);

  const onSubmit = (result?: SurveyResult) => {
    if (!result) return;
    dispatch(setDadosQuestionario(result.data));
    navigation.navigate('ConfirmaAgendamento');
  };

  return (
    <StepFrame title="Questionário" step={utilizaSelecaoEspecialidadesPA ? 4 : 3} config={config}>
      {idSurvey ? (
        <View style={styles.survey}>
          <FormRenderizador params={{ formCarregado: true, idSurvey, paddingHorizontal: 15, onSubmit }} />
        </View>
      ) : (
        <PassedOver goOn={() => navigation.replace('ConfirmaAgendamento')} />
      )}
    </StepFrame>
  );
}

const getStyles = () => StyleSheet.create({ survey: { flex: 1, marginTop: 20 } });
