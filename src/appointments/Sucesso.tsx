import type { StackScreenProps } from '../core/navigation/routes';
import { SucessoComponent } from '../ui/feedback';
import { Screen } from '../ui/layout/Screen';
import type { ConsultasRoutes } from './routes';
import { successTitles } from './useAttendance';

/** Tells that an appointment is confirmed, or cancelled: the route's name says which. */
export function Sucesso({ route, navigation }: StackScreenProps<ConsultasRoutes, keyof typeof successTitles>) {
  return (
    <Screen edges={['top', 'left', 'right']}>
      <SucessoComponent
        titulo={successTitles[route.name]}
        mensagem={route.params?.mensagem}
        textoBotao="CONCLUIDO"
        callback={navigation.goBack}
      />
    </Screen>
  );
}
