import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from '../core/store';
import { IconButton } from '../ui/button';
import { Screen } from '../ui/layout';
import { Sans } from '../ui/text';
import { getColors, getEstiloAplicacao, useStyles } from '../ui/theme';
import { BarCodeExample } from './BarCodeExample';

const linhaDigitavel = '00123.45678 90012.34567 00050.54321 1 000000000123456';

/** How a bill's bar code and its digits look. */
export function BarCode() {
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  const color = useSelector(getEstiloAplicacao)?.corPrimariaAplicacao;
  return (
    <Screen style={styles.screen}>
      <IconButton icon="arrow_back" label="Voltar" color={color} onPress={() => navigation.goBack()} />
      <View style={styles.content}>
        <BarCodeExample digits={linhaDigitavel.replace(/\D/g, '')} height={80} />
        <Sans style={styles.digits}>{linhaDigitavel}</Sans>
      </View>
    </Screen>
  );
}

const getStyles = () =>
  StyleSheet.create({
    screen: { alignItems: 'flex-start', paddingHorizontal: 10, paddingVertical: 20 },
    content: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', marginHorizontal: 40 },
    digits: { marginTop: 20, fontSize: 29, textAlign: 'center', color: getColors().preto33 },
  });
