import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Sans } from '../../../components';
import { useStackNavigation } from '../../../core/navigation/routes';
import { SvgIcon } from '../../../ui/icons';
import { applyAlpha, type ColourState, getColors, getCorPrimariaAplicacao, useStyles } from '../../../ui/theme';
import type { AutorizacaoRoutes } from '../routes';
import type { AnexoAutorizacao } from '../types';

export function ItemAnexo({ anexo: { idAnexo, titulo, descricao } }: { anexo: AnexoAutorizacao }) {
  const styles = useStyles(getStyles);
  const { navigate } = useStackNavigation<AutorizacaoRoutes>();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => navigate('DetalheAnexo', { idAnexo, titulo })}
      style={styles.row}
    >
      <View style={styles.square}>
        <SvgIcon name="description" fill={styles.icon.color} />
      </View>
      <View style={styles.texts}>
        <Sans font="SemiBold" numberOfLines={2} style={styles.title}>
          {titulo}
        </Sans>
        {Boolean(descricao) && (
          <Sans numberOfLines={3} style={styles.description}>
            {descricao}
          </Sans>
        )}
      </View>
      <SvgIcon name="chevron_right" fill={styles.icon.color} />
    </TouchableOpacity>
  );
}

const getStyles = (state: ColourState) => {
  const color = getCorPrimariaAplicacao(state);
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginBottom: 8,
      padding: 15,
      borderRadius: 6,
      backgroundColor: applyAlpha(color, 5),
    },
    square: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 6,
      backgroundColor: getColors().branco,
    },
    icon: { color },
    texts: { flex: 1, gap: 2 },
    title: { fontSize: 14 },
    description: { fontSize: 12, color: getColors().cinza55 },
  });
};
