import { useState } from 'react';
import { getConfigCentralDeAjuda, getConfigPrimeiroAcesso, getUtilizaBiometria } from '../../core/config';
import { store, useDispatch, useSelector } from '../../core/store';
import { Button } from '../../ui/button';
import { useSingleRun } from '../../ui/hooks';
import {
  AccessFormPage,
  HelpCentreButton,
  LoginLogo,
  readAnswers,
  TermsLine,
  useAccessForm,
  useForgetAnswers,
} from '../accessPage';
import { clearBiometria } from '../biometrics/slice';
import { getLoadingUser, setLogin } from '../slice';

/** Where a member who has no password yet makes one. The answer to it signs the member in. */
export function PrimeiroAcesso() {
  const dispatch = useDispatch();
  const { rotas, parametros } = useSelector(getConfigPrimeiroAcesso) ?? {};
  const textos = parametros?.textos;
  const idTermosUso = parametros?.idTermosUso as string | undefined;
  const tituloAjuda = useSelector(getConfigCentralDeAjuda)?.parametros?.textos?.tituloNavegacao;
  const utilizaBiometria = useSelector(getUtilizaBiometria);
  const signingIn = useSelector(getLoadingUser);
  const [accepted, setAccepted] = useState(false);
  const form = useAccessForm(parametros?.formularios?.formPrimeiroAcesso, 20);
  useForgetAnswers(form);

  const { run: send } = useSingleRun(async () => {
    const payload = await readAnswers(form);
    if (utilizaBiometria) dispatch(clearBiometria());
    if (!payload || getLoadingUser(store.getState())) return;
    dispatch(setLogin({ rota: rotas?.primeiroAcesso, payload, idTermoUsoPlataforma: idTermosUso }));
  });

  return (
    <AccessFormPage
      form={form}
      topo={<LoginLogo />}
      cabecalho={textos?.cabecalho}
      rodape={textos?.rodape}
      carregando={signingIn}
    >
      <TermsLine accepted={accepted} onChange={setAccepted} idTermosUso={idTermosUso} />
      <Button size="grande" disabled={!accepted} onPress={send}>
        {textos?.botaoEnviar}
      </Button>
      <HelpCentreButton label={tituloAjuda} />
    </AccessFormPage>
  );
}
