import { StyleSheet, View } from 'react-native';
import { Sans } from '../../components';
import { SvgIcon } from '../../ui/icons';
import { getColors, useStyles } from '../../ui/theme';
import { showButtonPresencaConfirmada, tempoRestante } from '../rules';
import { enumTipoConsulta } from '../types';
import { TagAgora } from '../views/teleconsulta';
import type { Offers } from './offers';
import type { CardConsultaProps } from './props';

/** The specialty, the people and the status of an appointment. */
export function Summary({ card, offers }: { card: CardConsultaProps; offers: Offers }) {
  const styles = useStyles(getStyles);
  const { status, nomeProfissional, nomePaciente } = card;
  const tipo = enumTipoConsulta[card.tipoAgenda ?? ''];
  return (
    <View style={styles.summary}>
      <View style={styles.titleRow}>
        <Sans font="SemiBold" numberOfLines={2} maxFontSizeMultiplier={1.5} style={styles.title}>
          {card.nomeEspecialidade}
        </Sans>
        {showButtonPresencaConfirmada(card.configuracoes) && (
          <View accessible role="img" aria-label="Presença confirmada">
            <SvgIcon name="check_circle" width={18} height={18} fill={getColors().verde} />
          </View>
        )}
      </View>
      {Boolean(nomeProfissional) && (
        <Sans numberOfLines={2} style={styles.line}>
          {nomeProfissional}
        </Sans>
      )}
      {Boolean(nomePaciente) && <Sans numberOfLines={2} style={styles.line}>{`Paciente: ${nomePaciente}`}</Sans>}
      <View style={styles.statusRow}>
        {tipo && <Sans style={styles.small}>{tipo}</Sans>}
        <Sans font="SemiBold" style={[styles.small, !offers.countdown && status?.cor ? { color: status.cor } : null]}>
          {offers.countdown ? tempoRestante(card.dataHora) : status?.descricao}
        </Sans>
        {offers.now && <TagAgora />}
      </View>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    summary: { gap: 3 },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    title: { flexShrink: 1, fontSize: 16 },
    line: { fontSize: 13 },
    statusRow: { marginTop: 4, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
    small: { fontSize: 12 },
  });
