import { ScrollView, StyleSheet, View } from 'react-native';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { ScreenFrame } from '../../ui/frame';
import { DinamicHeader } from '../../ui/header';
import { SvgIcon } from '../../ui/icons';
import { Sans } from '../../ui/text';
import { getColors, getWidthPercent, useStyles } from '../../ui/theme';
import { getParametros, getTextos } from '../config';
import type { CartaoVirtualRoutes } from '../routes';
import { useSeed } from '../token/useSeed';
import { useTokenCycle } from '../token/useTokenCycle';
import { BoxHorario } from './BoxHorario';
import { QRCodeDrawing } from './QRCodeDrawing';
import { Token } from './Token';
import { useRavinelQRCode } from './useRavinelQRCode';

const logCategory = { categoria: 'Cartão Virtual', subcategoria: 'Geração Token' };

/** The QR code of an operator family's card, its token, or both. */
export function QRCode({ route }: StackScreenProps<CartaoVirtualRoutes, 'CartaoRavinelQRCode'>) {
  const styles = useStyles(getStyles);
  const beneficiario = route.params.beneficiarioSelecionado;
  const parametros = useSelector(getParametros) ?? {};
  const { exibeQRCodeCartaoRavinel: exibeQRCode, utilizaToken = false, corFundoTelaCartao } = parametros;
  const { seed } = useSeed({ beneficiario });
  const cycle = useTokenCycle({ seed, chaveUnica: beneficiario.chaveUnica, enabled: utilizaToken, logCategory });
  const text = useRavinelQRCode({ beneficiario })(cycle.token);
  const hasExpired = Boolean(cycle.token) && !cycle.endsAt;
  const titleWithCode = utilizaToken ? 'QR Code + Token' : 'QR Code';

  return (
    <ScreenFrame header={<DinamicHeader title={exibeQRCode ? titleWithCode : 'Token'} showLine />}>
      <ScrollView tabIndex={0} style={{ backgroundColor: corFundoTelaCartao }} contentContainerStyle={styles.content}>
        {!cycle.isOnline && <BoxHorario />}
        <Sucesso visible={Boolean(cycle.token || (exibeQRCode && !utilizaToken))} />
        <View style={[styles.box, { backgroundColor: parametros.corFundoQRCode }]}>
          {utilizaToken && (
            <Token {...cycle} tokenPeriodo={parametros.tokenPeriodo} corFundoCartao={corFundoTelaCartao} />
          )}
          {exibeQRCode && text && (
            <View style={[styles.code, hasExpired && styles.expired]}>
              <QRCodeDrawing text={text} size={getWidthPercent(60)} />
            </View>
          )}
        </View>
      </ScrollView>
    </ScreenFrame>
  );
}

/** Keeps its place while it is invisible, so that the code does not move under a reader. */
function Sucesso({ visible }: { visible: boolean }) {
  const styles = useStyles(getStyles);
  const textos = useSelector(getTextos);
  return (
    <View aria-hidden={!visible} style={[styles.success, !visible && styles.invisible]}>
      <View style={styles.check}>
        <SvgIcon name="check_circle" width={44} height={44} fill={getColors().branco} />
      </View>
      <Sans font="SemiBold" style={styles.title}>
        {textos?.tituloTokenGeradoSucesso}
      </Sans>
      <Sans style={styles.message}>{textos?.mensagemTokenGeradoSuceso}</Sans>
    </View>
  );
}

const getStyles = () => {
  const { branco } = getColors();
  return StyleSheet.create({
    content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 25 },
    success: { alignItems: 'center', marginBottom: 20 },
    invisible: { opacity: 0 },
    check: { marginVertical: 20 },
    title: { fontSize: 20, textAlign: 'center', color: branco },
    message: { fontSize: 14, textAlign: 'center', color: branco },
    box: { alignItems: 'center', gap: 15, paddingVertical: 25, marginBottom: 24, borderRadius: 10 },
    code: { padding: 20, backgroundColor: branco },
    expired: { opacity: 0.25 },
  });
};
