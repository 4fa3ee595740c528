import {
  getConfigCentralDeAjuda,
  getConfigPrimeiroAcesso,
  getIdTermosUsoPadrao,
  getOfereceBiometria,
} from '../core/config';
import { getLoadingUser, setLogin } from '../core/member/slice';
import { useDispatch, useSelector } from '../core/store';
import { useSingleRun, useWorkerSending } from '../ui/hooks';
import { HelpCentreButton, readAnswers, SignInPage, useAccessForm } from './accessPage';
import { clearBiometria } from './biometrics/slice';

/** Where a member without a password creates one. This also logs them in. */
export function PrimeiroAcesso() {
  const dispatch = useDispatch();
  const { rotas, parametros } = useSelector(getConfigPrimeiroAcesso) ?? {};
  const textos = parametros?.textos;
  const idTermosUsoPadrao = useSelector(getIdTermosUsoPadrao);
  const idTermosUso = (parametros?.idTermosUso as string | undefined) || idTermosUsoPadrao;
  const tituloAjuda = useSelector(getConfigCentralDeAjuda)?.parametros?.textos?.tituloNavegacao;
  const utilizaBiometria = useSelector(getOfereceBiometria);
  const form = useAccessForm(parametros?.formularios?.formPrimeiroAcesso, 20);
  const { send: signIn } = useWorkerSending(getLoadingUser);

  const { run: send } = useSingleRun(async () => {
    const payload = await readAnswers(form);
    if (utilizaBiometria) dispatch(clearBiometria());
    const whenLost = 'Sua senha pode ter sido criada: tente entrar com ela.';
    if (payload)
      signIn(setLogin({ rota: rotas?.primeiroAcesso, payload, idTermoUsoPlataforma: idTermosUso, whenLost }));
  });

  return (
    <SignInPage form={form} textos={textos} termos={{ idTermosUso }} onSend={send}>
      <HelpCentreButton label={tituloAjuda} />
    </SignInPage>
  );
}
