import { StyleSheet, View } from 'react-native';
import { mensagensPadrao } from '../../core/messages';
import { useSelector } from '../../core/store';
import { SvgIcon } from '../../ui/icons';
import { Sans } from '../../ui/text';
import { getEstiloNavigationBar, useStyles } from '../../ui/theme';
import { getParametros } from '../config';
import { Timer } from '../token/Timer';
import { useTokenCartao } from '../token/useTokenCycle';
import { useMeasures } from './measures';

/** The token in the card's header. */
export function Index({ seed, chaveUnica }: { seed: string; chaveUnica?: string }) {
  const styles = useStyles(getStyles);
  const { isUpright } = useMeasures();
  const color = useSelector(getEstiloNavigationBar)?.corIconeNavegacao;
  const tokenPeriodo = useSelector(getParametros)?.tokenPeriodo;
  const cycle = useTokenCartao({ seed, chaveUnica, generateTokenOnForeground: true });
  // Larger texts would take one line more than the bar has room for.
  const scaling = { maxFontSizeMultiplier: isUpright ? 1 : 1.5 };

  if (cycle.failed) {
    return (
      <Sans {...scaling} numberOfLines={2} style={styles.failure}>
        {mensagensPadrao.mensagemErroApi}
      </Sans>
    );
  }
  if (cycle.loading)
    return (
      <Sans {...scaling} style={styles.text}>
        Gerando token...
      </Sans>
    );
  return (
    <View style={styles.row}>
      <Sans {...scaling} style={styles.text}>
        TOKEN:
      </Sans>
      <Sans {...scaling} font="Bold" style={{ fontSize: isUpright ? 18 : 22, color }}>
        {cycle.token}
      </Sans>
      <Timer
        {...scaling}
        font="RegularItalic"
        duration={tokenPeriodo}
        endsAt={cycle.endsAt}
        onFinish={cycle.generateToken}
        style={styles.text}
      />
      {!cycle.isOnline && (
        <View accessible role="img" aria-label="Sem conexão">
          <SvgIcon name="wifi_off" width={15} height={15} fill={color} />
        </View>
      )}
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'center', columnGap: 5 },
    text: { fontSize: 14 },
    failure: { fontSize: 12, textAlign: 'center' },
  });
