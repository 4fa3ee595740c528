import { ScrollView, StyleSheet, View } from 'react-native';
import { TintedPage, Title } from '../../appointments/views/steps';
import { isProntoAtendimento } from '../../calls/meeting';
import { closeRoom } from '../../calls/rooms';
import type { TelecareRoutes } from '../../calls/routes';
import * as texts from '../../calls/texts';
import { Button, DinamicHeader, Sans } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { ShrinkingIllustration } from '../../ui/feedback';
import { getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import { openedTheApplication } from '../leave';
import { getHeldAgenda, isSameId, useAgenda } from '../panel';
import { BoxConsultaEletiva, BoxProntoAtendimento } from './boxes';
import { useConclusion } from './useConclusion';

export function FinalizaAtendimentoTelecare({
  navigation,
  route,
}: StackScreenProps<TelecareRoutes, 'FinalizaAtendimentoTelecare'>) {
  const styles = useStyles(getStyles);
  const { tipoMeeting, idMeeting, idAgenda, appAberto, connectionFailed } = route.params;
  const held = useSelector(getHeldAgenda);
  const agenda = isSameId(idMeeting, held?.meeting?.idMeeting) ? held : undefined;
  // Loads the appointment if the call's panel couldn't.
  const isLoading = useAgenda(idAgenda).loading && Boolean(idAgenda);
  const conclude = useConclusion(route.params, agenda);
  const color = useSelector(getCorPrimariaAplicacao);
  const isUrgent = isProntoAtendimento(tipoMeeting);
  const mayReturn = connectionFailed && !isUrgent && !openedTheApplication(appAberto);

  const backToRoom = () => {
    closeRoom(idMeeting);
    navigation.replace('SalaEsperaTelecare', {
      idMeeting,
      idAgenda: agenda?.meeting?.identificadorExterno ?? undefined,
    });
  };

  return (
    <TintedPage>
      <DinamicHeader closeIcon backHandler={conclude} />
      <ShrinkingIllustration
        symbol="videocam"
        badge={connectionFailed ? 'wifi_off' : 'check_circle'}
        fill={color}
        style={styles.picture}
      />
      <ScrollView tabIndex={0} alwaysBounceVertical={false} style={styles.texts} contentContainerStyle={styles.content}>
        <Heading interrupted={connectionFailed} />
        {isUrgent ? <BoxProntoAtendimento idMeeting={idMeeting} /> : agenda && <BoxConsultaEletiva agenda={agenda} />}
        {!isUrgent && !agenda && !isLoading && !connectionFailed && (
          <Sans style={[styles.text, styles.thanks]}>
            Seu atendimento foi concluido com sucesso. Agradecemos por utilizar nosso serviço.
          </Sans>
        )}
      </ScrollView>
      <Button decides size="grande" onPress={mayReturn ? backToRoom : conclude} style={styles.button}>
        {mayReturn ? 'VOLTAR PARA SALA DE ESPERA' : 'CONCLUÍDO'}
      </Button>
    </TintedPage>
  );
}

function Heading({ interrupted }: { interrupted?: boolean }) {
  const styles = useStyles(getStyles);
  const title = useSelector(
    interrupted ? texts.getTituloAtendimentoInterrompido : texts.getTituloAtendimentoFinalizado,
  );
  const text = useSelector(texts.getTextoAtendimentoInterrompido);
  return (
    <View style={styles.heading}>
      <Title text={title} style={styles.title} />
      {interrupted && <Sans style={styles.text}>{text}</Sans>}
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    // The button stays in sight: where room is short, first the picture shrinks away, and then the texts scroll.
    picture: { marginTop: 20 },
    texts: { flexGrow: 0 },
    content: { paddingTop: 14, paddingHorizontal: 25, paddingBottom: 15 },
    heading: { alignItems: 'center', gap: 14, marginBottom: 24 },
    title: { textAlign: 'center' },
    text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
    thanks: { marginHorizontal: 20 },
    button: { width: 'auto', marginTop: 15, marginHorizontal: 25, marginBottom: 30 },
  });
