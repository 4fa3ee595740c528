import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../core/store';
import { IconButton } from '../../ui/button';
import { Sans } from '../../ui/text';
import { getColors, useStyles } from '../../ui/theme';
import { getParametros, getTextos } from '../config';

/** Says that the token rests on the phone's own clock. */
export function BoxHorario() {
  const styles = useStyles(getStyles);
  const textos = useSelector(getTextos);
  const color = useSelector(getParametros)?.corFundoTelaCartao;
  const [visible, setVisible] = useState(true);
  if (!visible) return null;
  return (
    <View role="alert" style={styles.box}>
      <View style={styles.line}>
        <Sans font="SemiBold" style={styles.title}>
          {textos?.tituloAlertaSemConexao}
        </Sans>
        <IconButton icon="close" label="Fechar aviso" size={22} color={color} onPress={() => setVisible(false)} />
      </View>
      <Sans style={styles.message}>{textos?.mensagemAlertaSemConexao}</Sans>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    box: { marginTop: 20, padding: 15, gap: 4, borderRadius: 10, backgroundColor: getColors().branco },
    line: { flexDirection: 'row', alignItems: 'center' },
    title: { flex: 1 },
    message: { fontSize: 13, textAlign: 'left' },
  });
