import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CodeType = 'qr' | 'ean-13';

export interface Code {
  value: string;
}

export interface CameraHandle {
  /** Writes a JPEG, compressed like the pictures of `pickers`, and gives its plain path. Rejects unless the camera runs. */
  takePhoto(): Promise<string>;
}

/** The picture of the back camera, filling the view. The permission must be granted already. */
export interface LiveCameraProps {
  ref?: Ref<CameraHandle>;
  /** False releases the camera and empties the view. True unless given. */
  active?: boolean;
  /** Only on phones. */
  pinchToZoom?: boolean;
  /** The kinds of code to look for; none unless given. */
  codeTypes?: readonly CodeType[];
  /** Called again and again while one or more codes are in sight. */
  onCodes?: (codes: Code[]) => void;
  /** The camera runs. Called each time that it becomes active. */
  onReady?: () => void;
  /** There is no back camera, or it does not start. */
  onUnavailable?: () => void;
  style?: StyleProp<ViewStyle>;
}
