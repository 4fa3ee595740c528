import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { closeRoom } from '../../calls/rooms';
import type { TelecareRoutes } from '../../calls/routes';
import { informarTeleconsultaNaoAutorizada } from '../../calls/signalling';
import { getTextoErroTeleconsultaNaoAutorizada, getTituloErroTeleconsultaNaoAutorizada } from '../../calls/texts';
import { DinamicHeader, ErrorComponent } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { Screen } from '../../ui/layout';
import { useLeave } from '../leave';

export function AutorizationError({ navigation, route }: StackScreenProps<TelecareRoutes, 'AutorizationError'>) {
  const { idMeeting, message, backHandlerOptions } = route.params;
  const leave = useLeave();
  const titulo = useSelector(getTituloErroTeleconsultaNaoAutorizada);
  const texto = useSelector(getTextoErroTeleconsultaNaoAutorizada);

  useEffect(() => void informarTeleconsultaNaoAutorizada(idMeeting ?? undefined), [idMeeting]);

  const back = () => {
    const { goBack, exitApp, screen, params } = backHandlerOptions;
    // The call may have come while the member was waiting for it, and the room would only be refused too.
    closeRoom(idMeeting);
    if (!goBack && exitApp) return leave.exit();
    if (goBack || !screen) return leave.back();
    navigation.dispatch(CommonActions.navigate(screen, params && { ...params }));
  };

  return (
    <Screen>
      <DinamicHeader title="Teleconsulta" showLine backHandler={back} />
      <ErrorComponent type="error" titulo={titulo} mensagem={message || texto} />
    </Screen>
  );
}
