import { useEffect, useRef, useState } from 'react';
import { show } from '../../../core/alert';
import { useConfig } from '../../../core/hooks';
import { BaseApi, judgeSending } from '../../../core/http';
import type { Outcome } from '../../../core/navigation/outcome';
import { type Code, cameraPermission, EnumCameraStatus } from '../../../platform/camera';
import { links } from '../../../platform/links';
import { useIsInFront } from '../../../platform/modal';
import { useSending, useSingleRun } from '../../../ui/hooks';
import { useCamposCooperado } from '../../cooperado';
import { checkedIn } from '../texts';

const noCamera = {
  title: 'Atenção',
  message: 'Não foi possível obter acesso a câmera do dispositivo. Ative a permissão nas configurações',
  buttons: [{ text: 'Configurações', onPress: () => void links.openSettings() }, { text: 'OK' }],
};

const noCheckIn = {
  title: 'Atenção',
  message: 'Não foi possível realizar o check in neste momento, por favor, tente novamente mais tarde.',
};

const isGranted = (answer: ReturnType<typeof cameraPermission.status>) =>
  answer.then(
    (status) => status === EnumCameraStatus.granted,
    () => false,
  );

/** `hasPermission` is undefined until the status is read. */
function useCameraPermission() {
  const [hasPermission, setHasPermission] = useState<boolean>();

  useEffect(() => {
    void isGranted(cameraPermission.status()).then(setHasPermission);
  }, []);

  const { run: requestPermission } = useSingleRun(async () => {
    if (await isGranted(cameraPermission.request())) setHasPermission(true);
    else show(noCamera);
  });

  return { hasPermission, requestPermission };
}

/** Sends the first code that the camera reads to the server, which says whether it is valid. */
export function useLeitorQRCode(idFuncionalidade: string) {
  const { rotasFuncionalidade } = useConfig(idFuncionalidade);
  const cooperado = useCamposCooperado();
  const [hasCamera, setHasCamera] = useState(true);
  const [codeRead, setCodeRead] = useState(false);
  const isTaken = useRef(false);

  const { send } = useSending(async (postId: string): Promise<Outcome> => {
    const payload = { ...cooperado, postId };
    const api = new BaseApi(idFuncionalidade);
    const response = judgeSending(await api.doRequest(rotasFuncionalidade?.checkin, {}, payload));
    const changes = idFuncionalidade;
    if (!response.status) {
      // A second check-in would be refused, also after a valid first one.
      const whenLost = 'Seu check in pode ter sido registrado: confirme na recepção do evento.';
      return { failed: noCheckIn, response, whenLost, closes: 'screen', changes };
    }
    return {
      done: checkedIn,
      result: { name: 'SucessoCheckInEvento', closes: 'screen' },
      changes,
    };
  });

  function onCodes([code]: Code[]) {
    if (isTaken.current) return;
    isTaken.current = true;
    setCodeRead(true);
    void send(code.value);
  }

  return {
    ...useCameraPermission(),
    codeRead,
    hasCamera,
    isInFront: useIsInFront(),
    codeScanner: { codeTypes: ['qr'] as const, onCodes, onUnavailable: () => setHasCamera(false) },
  };
}
