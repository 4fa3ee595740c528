import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getIdTermosUsoPadrao } from '../../core/config';
import { getRouteParams, type ScreenProps } from '../../core/functionalities/routeParams';
import { useSelector } from '../../core/store';
import { DinamicHeader } from '../../ui/header';
import { getColors, useStyles } from '../../ui/theme';
import { RenderTermo } from './RenderTermo';

/** Terms of use to read: those that the opener asks for and, without a wish, those of the login. */
export function TermoUso(props: ScreenProps<{ idTermosUso?: string }>) {
  const styles = useStyles(getStyles);
  const idTermosUsoPadrao = useSelector(getIdTermosUsoPadrao);
  const { idTermosUso = idTermosUsoPadrao } = getRouteParams(props);
  return (
    <SafeAreaView style={styles.screen}>
      <DinamicHeader title="" />
      <RenderTermo idTermo={idTermosUso} />
    </SafeAreaView>
  );
}

const getStyles = () => StyleSheet.create({ screen: { flex: 1, backgroundColor: getColors().branco } });
