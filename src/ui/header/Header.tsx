import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../core/store';
import { IconButton } from '../button';
import { Sans } from '../text';
import { getColors, getEstiloNavigationBar, headerHeight, useStyles } from '../theme';

/** The plain header: a way back and a title. */
export function Header({ title }: { title?: string }) {
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  const color = useSelector(getEstiloNavigationBar)?.corVoltarNavegacao;
  return (
    <View style={styles.bar}>
      <IconButton icon="arrow_back" label="Voltar" color={color} onPress={() => navigation.goBack()} />
      {Boolean(title) && (
        <Sans
          font="SemiBold"
          numberOfLines={1}
          allowFontScaling={false}
          accessibilityRole="header"
          style={styles.title}
        >
          {title}
        </Sans>
      )}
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
