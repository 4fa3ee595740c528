import type { ParamListBase } from '@react-navigation/native';

declare global {
  namespace ReactNavigation {
    /** Routes are named by the operator's configuration, so any name may be asked for. */
    interface RootParamList extends ParamListBase {}
  }
}
