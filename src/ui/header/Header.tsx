import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../core/store';
import { IconButton } from '../button';
import { getColors, getEstiloNavigationBar, headerHeight, useStyles } from '../theme';
import { HeaderTitle } from './HeaderTitle';

/** The plain header: a way back and a title. */
export function Header({ title }: { title?: string }) {
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  const color = useSelector(getEstiloNavigationBar)?.corVoltarNavegacao;
  return (
    <View style={styles.bar}>
      <IconButton icon="arrow_back" label="Voltar" color={color} onPress={() => navigation.goBack()} />
      <HeaderTitle style={styles.title}>{title}</HeaderTitle>
    </View>
  );
}

const ARROW_WIDTH = 28;

const getStyles = () =>
  StyleSheet.create({
    bar: {
      height: headerHeight,
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: 10,
      backgroundColor: getColors().branco,
    },
    title: { flex: 1, marginLeft: 10, marginRight: ARROW_WIDTH + 10, fontSize: 18, textAlign: 'center' },
  });
