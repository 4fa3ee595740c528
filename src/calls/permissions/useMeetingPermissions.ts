import { useCallback, useEffect, useState } from 'react';
import { type AlertContent, useAlert } from '../../core/alert';
import { getUtilizaTelecare } from '../../core/config/selectors';
import { reportCrash } from '../../core/crash';
import { hasValidUser } from '../../core/member/slice';
import { useDispatch, useSelector } from '../../core/store';
import { type CameraStatus, EnumCameraStatus } from '../../platform/camera/status';
import { links } from '../../platform/links';
import { cameraPermission as camera, microphonePermission as microphone } from '../../platform/mediaPermissions';
import { getCameraPermission, getMicrophonePermission, setTelecarePermission } from '../slice';

interface Statuses {
  cameraPermission: CameraStatus;
  microphonePermission: CameraStatus;
}

const isGranted = (status: CameraStatus) => status === EnumCameraStatus.granted;

const missingOf = ({ cameraPermission, microphonePermission }: Statuses) =>
  [!isGranted(cameraPermission) && 'câmera', !isGranted(microphonePermission) && 'microfone'].filter(Boolean);

const areGranted = (statuses: Statuses) => missingOf(statuses).length === 0;

/** Camera first, then microphone, because the system shows only one prompt at a time. */
const both = async (operation: 'status' | 'request'): Promise<Statuses> => ({
  cameraPermission: await camera[operation](),
  microphonePermission: await microphone[operation](),
});

/** The alert about refused permissions, with a button to the settings. */
export const permissionRefusal = (missing: string): AlertContent => ({
  title: 'Atenção',
  message: `Não foi possível obter acesso a ${missing} do dispositivo. Ative a permissão nas configurações`,
  buttons: [{ text: 'Configurações', onPress: () => void links.openSettings() }, { text: 'OK' }],
});

/** Reads the permissions without asking the member. Undefined until they are known. */
function useCheck() {
  const dispatch = useDispatch();
  const isLogged = useSelector(hasValidUser);
  const utilizaTelecare = useSelector(getUtilizaTelecare);
  const [granted, setGranted] = useState<boolean>();

  useEffect(() => {
    if (!isLogged || !utilizaTelecare) return;
    both('status').then((statuses) => {
      dispatch(setTelecarePermission(statuses));
      setGranted(areGranted(statuses));
    }, reportCrash);
  }, [isLogged, utilizaTelecare, dispatch]);
  return granted;
}

export function useMeetingPermissions() {
  const dispatch = useDispatch();
  const { show } = useAlert();
  const cameraPermission = useSelector(getCameraPermission);
  const microphonePermission = useSelector(getMicrophonePermission);
  const hasPermissionNow = useCheck();
  const hasPermission = areGranted({ cameraPermission, microphonePermission });

  /** Asks for both permissions. Gives whether both are granted. */
  const requestPermissions = useCallback(async () => {
    const statuses = await both('request');
    if (!areGranted(statuses)) show(permissionRefusal(missingOf(statuses).join(' e ')));
    dispatch(setTelecarePermission(statuses));
    return areGranted(statuses);
  }, [dispatch, show]);

  const requestCameraPermissions = useCallback(async () => {
    const status = await camera.request();
    dispatch(setTelecarePermission({ cameraPermission: status }));
    return status;
  }, [dispatch]);

  return {
    cameraPermission,
    microphonePermission,
    hasPermission,
    /** True while at least one of the two permissions is missing. */
    hasAccessPermission: !hasPermission,
    hasCameraPermission: isGranted(cameraPermission),
    hasPermissionNow,
    requestPermissions,
    requestCameraPermissions,
  };
}
