import { StyleSheet, View } from 'react-native';
import { Card } from '../components';
import { getDashboard } from '../core/config';
import { filterFunctionalities } from '../core/functionalities/access';
import { openCard } from '../core/functionalities/open';
import { getUser } from '../core/member/slice';
import { useSelector } from '../core/store';
import type { Funcionalidade } from '../core/types';
import { useTextSize } from '../platform/text/size';
import { useStyles } from '../ui/theme';

/** With larger texts, words such as "Coparticipação" are wider than half a small phone. */
const MAX_WITH_TWO_COLUMNS = 1.2;

const MIN_HEIGHT = 86;

/** A card's icon and the space around it and its name, and a line of the name at the normal size of text. */
const HEIGHT_WITHOUT_NAME = 67;
const LINE_HEIGHT = 20;

/** Cards in two columns, dealt in turn: the operator's dashboard, or the given functionalities. */
export function ListaFuncionalidades({ funcionalidades }: { funcionalidades?: Funcionalidade[] }) {
  const styles = useStyles(getStyles);
  const dashboard = useSelector(getDashboard);
  const textSize = useTextSize();
  const columns = textSize > MAX_WITH_TWO_COLUMNS ? [0] : [0, 1];
  // With room for two lines in every card, the columns don't drift apart.
  const minHeight = columns.length > 1 ? HEIGHT_WITHOUT_NAME + 2 * LINE_HEIGHT * textSize : MIN_HEIGHT;
  const visible = filterFunctionalities(funcionalidades ?? dashboard, useSelector(getUser));
  return (
    <View style={styles.columns}>
      {columns.map((column) => (
        <View key={column} style={columns.length > 1 ? styles.column : styles.wide}>
          {visible
            .filter((_, index) => index % columns.length === column)
            .map((item, index) => (
              <ItemFuncionalidade key={item.id ?? `${column}-${index}`} item={item} minHeight={minHeight} />
            ))}
        </View>
      ))}
    </View>
  );
}

function ItemFuncionalidade({ item, minHeight }: { item: Funcionalidade; minHeight: number }) {
  const styles = useStyles(getStyles);
  return (
    <Card
      iconName={item.icone}
      label={item.nome}
      corIcone={item.corIcone}
      corLabel={item.corLabel}
      showLine={Boolean(item.funcionalidades)}
      style={[styles.card, { minHeight }]}
      labelStyle={styles.label}
      onPress={() => openCard(item)}
    />
  );
}

const getStyles = () =>
  StyleSheet.create({
    columns: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      justifyContent: 'space-between',
      marginVertical: 20,
      paddingHorizontal: 15,
    },
    column: { width: '49%' },
    wide: { width: '100%' },
    card: { width: '100%', marginBottom: 10 },
    label: { fontSize: 14 },
  });
