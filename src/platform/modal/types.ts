import type { ModalProps as NativeProps } from 'react-native';

/**
 * A window over its screen. It hides while that screen is covered, and comes back as it was. Unless it is
 * `transparent`, it is white.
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
  /** Lies over the whole application, whichever screen it stands in. */
  overAll?: boolean;
}
