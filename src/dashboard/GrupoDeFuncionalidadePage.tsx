import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getRouteParams, type ScreenProps, useFuncionalidade } from '../core/functionalities';
import { DinamicHeader } from '../ui/header';
import { getColors, useStyles } from '../ui/theme';
import { ListaFuncionalidades } from './ListaFuncionalidades';

const getStyles = () => StyleSheet.create({ screen: { flex: 1, backgroundColor: getColors().branco } });

/** The functionalities that an operator has gathered under one card. */
export function GrupoDeFuncionalidadePage(props: ScreenProps<{ idFuncionalidade?: string }>) {
  const styles = useStyles(getStyles);
  const { idFuncionalidade } = getRouteParams(props);
  const grupo = useFuncionalidade(idFuncionalidade).getInfoFuncionalidade();
  return (
    <SafeAreaView style={styles.screen}>
      <DinamicHeader title={grupo?.nome} />
      <ScrollView>
        <ListaFuncionalidades funcionalidades={grupo?.funcionalidades ?? []} />
      </ScrollView>
    </SafeAreaView>
  );
}
