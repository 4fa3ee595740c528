import { SucessoComponent } from '../../components';
import { Screen } from '../../ui/layout';
import type { APSScreenProps } from '../routes';
import { useResultExit } from '../useResultExit';

export function SucessoRegistroIndicador({
  route: { params },
  navigation,
}: APSScreenProps<'SucessoRegistroIndicador'>) {
  const leave = useResultExit(navigation.goBack);
  return (
    <Screen edges={['top', 'left', 'right']}>
      <SucessoComponent
        titulo={params.titulo}
        mensagem={params.mensagem ?? ''}
        textoBotao="CONCLUIDO"
        callback={leave}
      />
    </Screen>
  );
}
