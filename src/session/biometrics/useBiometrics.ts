import { useEffect, useState } from 'react';
import { getOfereceBiometria } from '../../core/config';
import { useLogin } from '../../core/member';
import { getChaveUnica, isSessionLocked } from '../../core/member/slice';
import { useDispatch, useSelector } from '../../core/store';
import * as operations from './operations';
import { getStatusBiometricSession, updateBiometricSession } from './sessionSlice';
import { getConviteUsoBiometria, getUltimoLogin, getUtilizaBiometria } from './slice';
import { getToken } from './tokenCalls';
import { type EnumBiometricSessionStatus, EnumSetupBiometria, type UltimoLogin } from './types';

/** The logged member, in the form in which biometrics remembers them. */
export function useMember(): UltimoLogin {
  const chaveUnica = useSelector(getChaveUnica);
  const { getName, getCPF } = useLogin();
  return { chaveUnica, nome: getName(), cpf: getCPF() };
}

/** Whether the phone has a sensor. At the start this is known only after the first drawing. */
function useSensor() {
  const [hasSensor, setHasSensor] = useState(operations.checkSensor);
  useEffect(() => void operations.sensorAsked.then(() => setHasSensor(operations.checkSensor())), []);
  return hasSensor;
}

/** All biometric functions for screens. */
export function useBiometrics() {
  const dispatch = useDispatch();
  const member = useMember();
  const utilizaBiometria = useSelector(getUtilizaBiometria);
  const ultimoLogin = useSelector(getUltimoLogin);
  const conviteUsoBiometria = useSelector(getConviteUsoBiometria);
  const statusBiometricSession = useSelector(getStatusBiometricSession);
  const isLocked = useSelector(isSessionLocked);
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
    mustValidateBiometry: () => isLocked,
    shouldInviteToBiometic: () => showOption() && !conviteUsoBiometria,
    showOption,
    checkSensor,
    callBiometricPrompt,
    verifyKeys,
    hasBiometricToken,
    getToken,
    activeBiometric: (onActivated?: () => void) => operations.activeBiometric(member, onActivated),
    doLoginBiometric,
    disableBiometria,
    updateBiometric: (status: EnumBiometricSessionStatus) => void dispatch(updateBiometricSession(status)),
  };
}
