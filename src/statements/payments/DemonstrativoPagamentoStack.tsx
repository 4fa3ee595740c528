import type { ScreenProps } from '../../core/functionalities/routeParams';
import type { FuncionalidadeParams, StackScreenProps } from '../../core/navigation/routes';
import { PdfScreen } from '../../ui/documents';
import { createStack } from '../../ui/frame/createStack';
import { DetalhePagamento } from './DetalhePagamento';
import { DetalheProducaoPagamento } from './DetalheProducaoPagamento';
import { DetalheRegistroTransacao } from './DetalheRegistroTransacao';
import { ExtratoPagamento } from './ExtratoPagamento';
import { useConfigPagamento } from './hooks';
import { ProducaoPagamento } from './ProducaoPagamento';
import { ResumoDemonstrativoPagamento } from './ResumoDemonstrativoPagamento';
import { getChavePagamento, type PagamentoRoutes } from './routes';

const Stack = createStack<PagamentoRoutes>();

export function DemonstrativoPagamentoStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ExtratoPagamento" component={ExtratoPagamento} initialParams={route?.params} />
      <Stack.Screen name="ResumoPagamento" component={ResumoDemonstrativoPagamento} />
      <Stack.Screen name="ProducaoPagamento" component={ProducaoPagamento} />
      <Stack.Screen name="DetalheProducaoPagamento" component={DetalheProducaoPagamento} />
      <Stack.Screen name="DetalhePagamento" component={DetalhePagamento} />
      <Stack.Screen name="DetalheRegistroTransacao" component={DetalheRegistroTransacao} />
      <Stack.Screen name="ExtratoAnaliticoPdf" component={ExtratoAnaliticoPDF} />
    </Stack.Navigator>
  );
}

function ExtratoAnaliticoPDF({ route: { params } }: StackScreenProps<PagamentoRoutes, 'ExtratoAnaliticoPdf'>) {
  const config = useConfigPagamento();
  const chavePagamento = getChavePagamento(params);
  return (
    <PdfScreen
      title={config.parametrosFuncionalidade?.detalheTituloNavegacao}
      config={config}
      routeName="extratoAnaliticoPdf"
      payload={{ chavePagamento }}
      fileName={params.titulo || ['Extrato_analitico', chavePagamento].filter(Boolean).join('_')}
    />
  );
}
