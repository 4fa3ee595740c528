import type { NavigatorScreenParams } from '@react-navigation/native';
import type { MeetingData } from './meeting';

/** The screens of a call. Without parameters they take the stored call. */
export type CallRoutes = {
  IncomingCallScreen: MeetingData | undefined;
  CallScreen: MeetingData | undefined;
};

interface SalaEsperaParams {
  idMeeting?: string | null;
  idAgenda?: string | number;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends CallRoutes {
      TelecareStack: NavigatorScreenParams<CallRoutes & { SalaEsperaTelecare: SalaEsperaParams }>;
      FilaEspera: undefined;
    }
  }
}
