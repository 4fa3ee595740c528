import type { ModalProps as NativeProps } from 'react-native';

/**
 * A window over its screen. It hides while another screen covers that one, and returns unchanged. It is white unless it
 * is `transparent`.
 */
export interface ModalProps
  extends Pick<
    NativeProps,
    | 'visible'
    | 'transparent'
    | 'animationType'
    | 'statusBarTranslucent'
    | 'hardwareAccelerated'
    | 'supportedOrientations'
    | 'onRequestClose'
    | 'aria-label'
    | 'children'
  > {
  /** Lies over the whole application, whichever screen it belongs to. */
  overAll?: boolean;
}
