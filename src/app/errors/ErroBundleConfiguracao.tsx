import { StyleSheet, View } from 'react-native';
import { fetchBundleConfiguracao } from '../../core/bundle/slice';
import { getStatusInternetConnection } from '../../core/network/slice';
import { useDispatch, useSelector } from '../../core/store';
import { Button } from '../../ui/button';
import { imagensHelper } from '../../ui/feedback';
import { Screen } from '../../ui/layout';
import { Sans } from '../../ui/text';
import { getColors, useStyles } from '../../ui/theme';

const SIDE = 300;

const forms = {
  connected: {
    Image: imagensHelper.img_helper_cloud,
    title: 'Erro no carregamento',
    message:
      'O sistema está passando por instabilidade e não pôde carregar os dados. Tente novamente ou fale com a Central de Atendimento',
  },
  offline: {
    Image: imagensHelper.img_helper_wifi,
    title: 'Sem sinal de internet',
    message: 'Verifique a conexão de internet do seu dispositivo e tente novamente.',
  },
};

/** The installation doesn't know its operator yet, and the servers did not say. */
export function ErroBundleConfiguracao() {
  const dispatch = useDispatch();
  const styles = useStyles(getStyles);
  const isConnected = useSelector(getStatusInternetConnection);
  const { Image, title, message } = isConnected ? forms.connected : forms.offline;

  return (
    <Screen>
      <View style={styles.content}>
        <Image width={SIDE} height={SIDE} fill={getColors().cinza88} />
        <Sans font="SemiBold" accessibilityRole="header" style={styles.title}>
          {title}
        </Sans>
        <Sans style={styles.message}>{message}</Sans>
        <Button size="grande" variant="secundario" onPress={() => dispatch(fetchBundleConfiguracao())}>
          TENTAR NOVAMENTE
        </Button>
      </View>
    </Screen>
  );
}

const getStyles = () => {
  const { cinza88 } = getColors();
  return StyleSheet.create({
    content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 30, gap: 10 },
    title: { fontSize: 16, textAlign: 'center', color: cinza88 },
    message: { fontSize: 14, textAlign: 'center', color: cinza88 },
  });
};
