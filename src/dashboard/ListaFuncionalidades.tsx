import { StyleSheet, View } from 'react-native';
import { getDashboard } from '../core/config';
import { filterFunctionalities } from '../core/functionalities/access';
import { getUser } from '../core/member/slice';
import { useSelector } from '../core/store';
import type { Funcionalidade } from '../core/types';
import { useStyles } from '../ui/theme';
import { ItemFuncionalidade } from './ItemFuncionalidade';

/** Cards in two columns, dealt in turn: the operator's dashboard, or the given functionalities. */
export function ListaFuncionalidades({ funcionalidades }: { funcionalidades?: Funcionalidade[] }) {
  const styles = useStyles(getStyles);
  const dashboard = useSelector(getDashboard);
  const visible = filterFunctionalities(funcionalidades ?? dashboard, useSelector(getUser));
  return (
    <View style={styles.columns}>
      {[0, 1].map((column) => (
        <View key={column} style={styles.column}>
          {visible
            .filter((_, index) => index % 2 === column)
            .map((item, index) => (
              <ItemFuncionalidade key={item.id ?? `${column}-${index}`} item={item} />
            ))}
        </View>
      ))}
    </View>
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
  });
