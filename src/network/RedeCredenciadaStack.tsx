import { EnumFuncionalidade } from '../core/functionalities/ids';
import { createStack } from '../ui/frame/createStack';
import { DetalhePrestador } from './detail/DetalhePrestador';
import { DetalhePrestadorMaisInformacoes } from './detail/DetalhePrestadorMaisInformacoes';
import * as lists from './detail/lists';
import { MapaDetalhePrestador } from './detail/MapaDetalhePrestador';
import { HistoricoBusca } from './history/HistoricoBusca';
import * as pickers from './pickers';
import { ListaFavoritos } from './provider/ListaFavoritos';
import { ListaPrestadores } from './results/ListaPrestadores';
import { MapaPrestador } from './results/MapaPrestador';
import type { RedeRoutes } from './routes';
import { BuscaRede } from './search/BuscaRede';

const Stack = createStack<RedeRoutes>();

/** By this id the header recognises the first screen of a tab, and shows no back button. */
const searchParams = { idFuncionalidade: EnumFuncionalidade.RedeCredenciada };

export function RedeCredenciadaStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="BuscaRede" component={BuscaRede} initialParams={searchParams} />
      <Stack.Screen name="SelecaoPlano" component={pickers.SelecaoPlano} />
      <Stack.Screen name="SelecaoRegiao" component={pickers.SelecaoRegiao} />
      <Stack.Screen name="SelecaoCidade" component={pickers.SelecaoCidade} />
      <Stack.Screen name="SelecaoBairro" component={pickers.SelecaoBairro} />
      <Stack.Screen name="SelecaoTipoPrestador" component={pickers.SelecaoTipoPrestador} />
      <Stack.Screen name="SelecaoEspecialidade" component={pickers.SelecaoEspecialidade} />
      <Stack.Screen name="SelecaoSubespecialidade" component={pickers.SelecaoSubespecialidade} />
      <Stack.Screen name="HistoricoBusca" component={HistoricoBusca} />
      <Stack.Screen name="ListaFavoritos" component={ListaFavoritos} />
      <Stack.Screen name="ListaPrestadores" component={ListaPrestadores} />
      <Stack.Screen name="MapaPrestador" component={MapaPrestador} />
      <Stack.Screen name="DetalhePrestador" component={DetalhePrestador} />
      <Stack.Screen name="DetalhePrestadorEspecialidades" component={lists.DetalhePrestadorEspecialidades} />
      <Stack.Screen name="DetalhePrestadorHorariosAtendimento" component={lists.DetalhePrestadorHorariosAtendimento} />
      <Stack.Screen name="DetalhePrestadorPlanos" component={lists.DetalhePrestadorPlanos} />
      <Stack.Screen name="DetalhePrestadorCorpoClinico" component={lists.DetalhePrestadorCorpoClinico} />
      <Stack.Screen name="DetalhePrestadorMaisInformacoes" component={DetalhePrestadorMaisInformacoes} />
      <Stack.Screen name="MapaDetalhePrestador" component={MapaDetalhePrestador} />
    </Stack.Navigator>
  );
}
