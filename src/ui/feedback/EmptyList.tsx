import { StyleSheet, View } from 'react-native';
import { useStyles } from '../theme';
import { ErrorComponent, type ErrorComponentProps } from './ErrorComponent';

type EmptyListProps = Pick<ErrorComponentProps, 'titulo' | 'mensagem' | 'textoBotao' | 'callback'>;

/** Shown for an empty list. With a `callback` it needs a `textoBotao` too. */
export function EmptyList({
  titulo = 'Nenhum item disponível',
  mensagem = 'Não localizamos itens disponíveis. Caso não tenha encontrado o que busca, por favor entre em contato com o suporte.',
  textoBotao = null,
  callback = null,
}: EmptyListProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.container}>
      <ErrorComponent type="vazio" titulo={titulo} mensagem={mensagem} textoBotao={textoBotao} callback={callback} />
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({ container: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' } });
