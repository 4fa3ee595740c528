/*
 * Covers the time in which the application has no configuration to draw from. It goes by two facts
 * in the store, loading and error, and the error page's callback dispatches `setConfig` for
 * another attempt.
 */
import { StyleSheet, View } from 'react-native';
import { getLoadingConfigurador, setConfig } from '../../core/config';
import { useDispatch, useSelector } from '../../core/store';
import { ErrorComponent, imagensHelper, LoadingScreen } from '../../ui/feedback';
import { getColors, useStyles } from '../../ui/theme';

const SIDE = 140;

/** There is no configuration yet. */
export function InternetError() {
  const dispatch = useDispatch();
  const styles = useStyles(getStyles);
  const loading = useSelector(getLoadingConfigurador);
  const hasError = useSelector((state) => Boolean(state.configurador.error));
  const Image = imagensHelper.img_helper_error;

  // Checked before the error, so a new attempt shows as loading even if an earlier error is still
  // stored.
  if (loading) return <LoadingScreen />;
  // Neither loading nor failed: a blank page, so no error shows before there is one.
  if (!hasError) return <View style={styles.screen} />;
  return (
    <ErrorComponent
      titulo="Erro no carregamento"
      mensagem="Não foi possivel carregar os dados do app. Por favor, tente novamente ou entre em contato com suporte"
      imagem={<Image width={SIDE} height={SIDE} fill={getColors().cinza88} />}
      callback={() => dispatch(setConfig())}
    />
  );
}

const getStyles = () => StyleSheet.create({ screen: { flex: 1, backgroundColor: getColors().branco } });
