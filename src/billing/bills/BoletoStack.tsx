import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { createStack } from '../../ui/frame/createStack';
import { DetalheBoleto } from './detail/DetalheBoleto';
import { BoletoPdf, ComprovantePagamentoPdf } from './documents/pdfScreens';
import { ResumoCobranca } from './documents/ResumoCobranca';
import { HistoricoBoleto } from './history/HistoricoBoleto';
import { ListaBoleto } from './ListaBoleto';
import type { BoletoRoutes } from './routes';

const Stack = createStack<BoletoRoutes>();

/** By this id the header recognises the first screen of a tab, and shows no back button. */
const listParams = { idFuncionalidade: EnumFuncionalidade.Boleto };

export function BoletoStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaBoleto" component={ListaBoleto} initialParams={listParams} />
      <Stack.Screen name="Detalhe_14" component={DetalheBoleto} />
      <Stack.Screen name="ResumoCobranca" component={ResumoCobranca} />
      <Stack.Screen name="BoletoPdf" component={BoletoPdf} />
      <Stack.Screen name="ComprovantePagamentoPdf" component={ComprovantePagamentoPdf} />
      <Stack.Screen name="HistoricoBoleto" component={HistoricoBoleto} />
    </Stack.Navigator>
  );
}
