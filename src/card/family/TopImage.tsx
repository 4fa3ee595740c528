import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../platform/images';
import { Sans } from '../../ui/text';
import { getColors, useContentWidth, useStyles } from '../../ui/theme';
import { TipoCartaoVirtual } from '../slice';
import type { DadosCartao } from './useCartaoVirtual';

export const TOP_IMAGE_HEIGHT = 175;

/** The picture at the top of the front, with the plan's name over it. The phone's text size doesn't change it. */
export function TopImage({ uri, plano, tipo }: Pick<DadosCartao, 'plano' | 'tipo'> & { uri?: string }) {
  const styles = useStyles(getStyles);
  const { branco, preto33 } = getColors();
  const isWhite = (tipo ?? TipoCartaoVirtual.ravinel) === TipoCartaoVirtual.ravinel;
  const fontSize = Math.trunc((useContentWidth() * 4) / 100);
  const text = [styles.text, { fontSize, color: isWhite ? branco : preto33 }];
  return (
    <View style={styles.box}>
      {uri ? <RemoteImage uri={uri} priority="normal" style={styles.picture} /> : null}
      {plano.exibeNomePlano && (
        <Sans font="Bold" allowFontScaling={false} style={text}>
          {plano.nome}
        </Sans>
      )}
      {plano.exibeTipoContratacao && (
        <Sans font="Bold" allowFontScaling={false} style={text}>
          {plano.tipoContratacao}
        </Sans>
      )}
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    box: { height: TOP_IMAGE_HEIGHT, justifyContent: 'flex-end', gap: 5, paddingBottom: 15 },
    picture: { position: 'absolute', top: 0, width: '100%', height: TOP_IMAGE_HEIGHT },
    text: { marginHorizontal: 15, textAlign: 'center', textTransform: 'uppercase' },
  });
