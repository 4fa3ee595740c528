import { ScrollView } from 'react-native';
import { DinamicHeader } from '../components';
import { getRouteParams, type ScreenProps, useFuncionalidade } from '../core/functionalities';
import { Screen } from '../ui/layout';
import { ListaFuncionalidades } from './ListaFuncionalidades';

/** The functionalities that an operator has gathered under one card. */
export function GrupoDeFuncionalidadePage(props: ScreenProps<{ idFuncionalidade?: string }>) {
  const { idFuncionalidade } = getRouteParams(props);
  const grupo = useFuncionalidade(idFuncionalidade).getInfoFuncionalidade();
  return (
    <Screen>
      <DinamicHeader title={grupo?.nome} />
      <ScrollView>
        <ListaFuncionalidades funcionalidades={grupo?.funcionalidades ?? []} />
      </ScrollView>
    </Screen>
  );
}
