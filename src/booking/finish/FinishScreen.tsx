import { ScrollView, StyleSheet, View } from 'react-native';
import { getTextos } from '../../appointments';
import {
  CutLine,
  DoneHeading,
  Recommendations,
  TintedPage,
  Title,
  useNotificationHint,
} from '../../appointments/views/steps';
import { Button, DinamicHeader } from '../../components';
import { useSelector } from '../../core/store';
import { IconButton } from '../../ui/button';
import { type ColourState, getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import { BookedSummary } from './BookedSummary';
import { NextSteps } from './NextSteps';

export interface FinishScreenProps {
  teleconsulta?: boolean;
  onConclude: () => void;
  onNewBooking: () => void;
}

/** What was booked, what the member can do until then, and the two ways out. */
export function FinishScreen({ teleconsulta = false, onConclude, onNewBooking }: FinishScreenProps) {
  const styles = useStyles(getStyles);
  const textos = useSelector(getTextos);
  useNotificationHint();
  return (
    <TintedPage>
      {teleconsulta && <DinamicHeader closeIcon backHandler={onConclude} />}
      <ScrollView contentContainerStyle={styles.content}>
        {!teleconsulta && (
          <View style={styles.close}>
            <IconButton icon="close" label="Fechar" color={styles.icon.color} onPress={onConclude} />
          </View>
        )}
        <DoneHeading title={teleconsulta ? 'Teleconsulta agendada' : 'Consulta agendada'} />
        <BookedSummary teleconsulta={teleconsulta} />
        {teleconsulta && <CutLine />}
        <Title text={teleconsulta ? 'O que fazer agora?' : 'Recomendações'} style={!teleconsulta && styles.apart} />
        <NextSteps teleconsulta={teleconsulta} />
        {teleconsulta && <Recommendations textos={textos} style={styles.apart} />}
        <CutLine />
        <Button size="grande" onPress={onConclude}>
          {textos?.labelBotaoConcluir}
        </Button>
        <Button size="grande" variant="link" onPress={onNewBooking}>
          {textos?.labelBotaoNovoAgendamento}
        </Button>
      </ScrollView>
    </TintedPage>
  );
}

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    content: { paddingHorizontal: 20, paddingBottom: 15 },
    close: { alignItems: 'flex-start', marginTop: 7, paddingVertical: 8 },
    icon: { color: getCorPrimariaAplicacao(state) },
    apart: { marginTop: 30 },
  });
