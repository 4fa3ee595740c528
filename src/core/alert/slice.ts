import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The look of a button. */
export type ButtonVariant = 'principal' | 'secundario' | 'negativo' | 'secundarioBorda' | 'link';

export interface AlertButton {
  text: string;
  style?: ButtonVariant;
  onPress?: () => void;
}

export interface AlertContent {
  title?: string;
  message?: string;
  /** The record that the alert is about, in one line below the message. */
  about?: string;
  buttons?: AlertButton[];
  /** Drawn in place of the message. */
  component?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** The number of the sending that the alert is about. Two sendings get an alert each, even with the same text. */
  sending?: number;
  /** For a question about a record: whether the member still sees that record. If not, the question goes. */
  isStillShown?: () => boolean;
  /** Whoever holds the phone after the logout still has to read this, such as why the session has ended. */
  outlivesSession?: boolean;
}

interface AlertState extends AlertContent {
  visible: boolean;
  buttons: AlertButton[];
}

const initialState: AlertState = {
  visible: false,
  title: '',
  message: '',
  buttons: [{ text: 'Entendi', style: 'link', onPress: () => {} }],
  component: null,
  contentStyle: null,
};

export const showAlert = (payload: AlertContent) => ({ type: 'ALERT:show', payload }) as const;
export const closeAlert = () => ({ type: 'ALERT:close' }) as const;

type AlertAction = ReturnType<typeof showAlert> | ReturnType<typeof closeAlert>;

export function alertReducer(state = initialState, action: AlertAction): AlertState {
  switch (action.type) {
    case 'ALERT:show':
      return { ...action.payload, visible: true, buttons: action.payload.buttons ?? initialState.buttons };
    case 'ALERT:close':
      return initialState;
    default:
      return state;
  }
}
