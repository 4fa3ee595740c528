import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CodeType = 'qr' | 'ean-13';

export interface Code {
  value: string;
}

export interface CameraHandle {
  /** Writes a JPEG of the best quality and gives its plain path. Rejects unless the camera runs. */
  takePhoto(): Promise<string>;
}

/** What the back camera sees, filling the view. It needs the permission and does not ask for it. */
export interface LiveCameraProps {
  ref?: Ref<CameraHandle>;
  /** False: the camera is given back to the system and the view is empty. True unless given. */
  active?: boolean;
  /** On the phones. */
  pinchToZoom?: boolean;
  /** The kinds of code to look for; none unless given. */
  codeTypes?: readonly CodeType[];
  /** One code or more, again and again while they are in sight. */
  onCodes?: (codes: Code[]) => void;
  /** The camera runs. Called each time that it becomes active. */
  onReady?: () => void;
  /** There is no back camera, or it does not start. */
  onUnavailable?: () => void;
  style?: StyleProp<ViewStyle>;
}
