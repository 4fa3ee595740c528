import { ScrollView, StyleSheet } from 'react-native';
import {
  CutLine,
  DoneHeading,
  Recommendations,
  SummaryBox,
  SummaryRow,
  SummaryTime,
  TintedPage,
} from '../../appointments/views/steps';
import { Button, DinamicHeader } from '../../components';
import { useSelector } from '../../core/store';
import { useStyles } from '../../ui/theme';
import { getTextos } from '../config';
import type { APSScreenProps } from '../routes';
import { useOpenHome } from '../useOpenHome';

export function FinalizaConsulta({ route }: APSScreenProps<'SucessoGravarConsulta'>) {
  const styles = useStyles(getStyles);
  const textos = useSelector(getTextos);
  const openHome = useOpenHome();
  const { data, inPerson } = route.params;
  const { paciente, agenda, numeroProtocolo } = data ?? {};
  const isAdvised = Object.entries(textos).some(([name, text]) => text && name.includes('Recomendacao'));
  return (
    <TintedPage>
      <DinamicHeader closeIcon backHandler={openHome} />
      <ScrollView contentContainerStyle={styles.content}>
        <DoneHeading title="Consulta agendada" />
        {Boolean(paciente?.nome || agenda?.dataHora || numeroProtocolo) && (
          <SummaryBox>
            <SummaryRow label="Paciente:" value={paciente?.nome} detail={paciente?.telefone} />
            <SummaryTime dataHora={agenda?.dataHora} inPerson={inPerson} />
            <SummaryRow label="Protocolo:" value={numeroProtocolo?.toString()} />
          </SummaryBox>
        )}
        {(isAdvised || !inPerson) && (
          <>
            <CutLine />
            <Recommendations textos={textos} inPerson={inPerson} />
          </>
        )}
        <CutLine />
        <Button decides size="grande" onPress={openHome}>
          {textos.labelBotaoConcluir}
        </Button>
      </ScrollView>
    </TintedPage>
  );
}

const getStyles = () => StyleSheet.create({ content: { paddingHorizontal: 20, paddingBottom: 30 } });
