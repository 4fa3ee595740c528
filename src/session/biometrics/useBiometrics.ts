import { useEffect, useState } from 'react';
import { getUtilizaBiometria as getOfereceBiometria } from '../../core/config';
import { useLogin } from '../../core/member';
import { getChaveUnica } from '../../core/member/slice';
import { useDispatch, useSelector } from '../../core/store';
import * as operations from './operations';
import { getStatusBiometricSession, updateBiometricSession } from './sessionSlice';
import { getConviteUsoBiometria, getUltimoLogin, getUtilizaBiometria } from './slice';
import { getToken } from './tokenCalls';
import { EnumBiometricSessionStatus, EnumSetupBiometria } from './types';

/** At a start the sensor answers only after the first drawing. */
function useSensor() {
  const [hasSensor, setHasSensor] = useState(operations.checkSensor);
  useEffect(() => void operations.sensorAsked.then(() => setHasSensor(operations.checkSensor())), []);
  return hasSensor;
}

/** Biometrics as every screen reaches it. */
export function useBiometrics() {
  const dispatch = useDispatch();
  const chaveUnica = useSelector(getChaveUnica);
  const { getName, getCPF } = useLogin();
  const utilizaBiometria = useSelector(getUtilizaBiometria);
  const ultimoLogin = useSelector(getUltimoLogin);
  const conviteUsoBiometria = useSelector(getConviteUsoBiometria);
  const statusBiometricSession = useSelector(getStatusBiometricSession);
  const ofereceBiometria = useSelector(getOfereceBiometria);
  const hasSensor = useSensor();

  const { callBiometricPrompt, checkSensor, disableBiometria, doLoginBiometric, hasBiometricToken, verifyKeys } =
    operations;
  const isBiometryActivated = () => utilizaBiometria === EnumSetupBiometria.ATIVO;
  const showOption = () => Boolean(ofereceBiometria) && hasSensor;

  return {
    statusBiometricSession,
    ultimoLogin,
    isBiometryActivated,
    mustValidateBiometry: () => isBiometryActivated() && statusBiometricSession !== EnumBiometricSessionStatus.VALIDO,
    shouldInviteToBiometic: () => showOption() && !conviteUsoBiometria,
    showOption,
    checkSensor,
    callBiometricPrompt,
    verifyKeys,
    hasBiometricToken,
    getToken,
    activeBiometric: (onActivated?: () => void) =>
      operations.activeBiometric({ chaveUnica, nome: getName(), cpf: getCPF() }, onActivated),
    doLoginBiometric,
    disableBiometria,
    updateBiometric: (status: EnumBiometricSessionStatus) => void dispatch(updateBiometricSession(status)),
  };
}
