import { ResultScreen } from '../ResultScreen';
import type { APSScreenProps } from '../routes';

export function SucessoRegistroIndicador({ route, navigation }: APSScreenProps<'SucessoRegistroIndicador'>) {
  const { titulo, mensagem } = route.params;
  return <ResultScreen titulo={titulo} mensagem={mensagem ?? ''} onExit={navigation.goBack} />;
}
