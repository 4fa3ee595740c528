import { Button, Header, LoadingOpacity } from '../../components';
import { useAlert } from '../../core/alert';
import { getConfigCentralDeAjuda, getConfigTrocarSenha } from '../../core/config';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { asList } from '../../core/helpers/values';
import { BaseApi } from '../../core/http';
import { getTokenUsuarioLogado } from '../../core/member/slice';
import { navigate } from '../../core/navigation/service';
import { useSelector } from '../../core/store';
import { AccessFormPage, readAnswers, useAccessForm } from '../../session/accessPage';
import { useBiometrics } from '../../session/biometrics';
import { HelpCentreButton } from '../../session/helpCentre';
import { useSingleRun } from '../../ui/hooks';
import { Screen } from '../../ui/layout';

/** Sets a new password and logs the member out, so that the next login uses it. */
export function TrocarSenha() {
  const { show } = useAlert();
  const { isBiometryActivated, disableBiometria } = useBiometrics();
  const { rotas, parametros } = useSelector(getConfigTrocarSenha) ?? {};
  const textos = parametros?.textos;
  const tituloAjuda = useSelector(getConfigCentralDeAjuda)?.parametros?.textos?.tituloNavegacao;
  const token = useSelector(getTokenUsuarioLogado);
  const form = useAccessForm(parametros?.formularios?.formTrocarSenha, 10);

  const { running: carregando, run: send } = useSingleRun(async () => {
    const answers = await readAnswers(form);
    if (!answers) return;
    const api = new BaseApi(EnumFuncionalidade.TrocarSenha);
    const { status, message, critical } = await api.doRequest(rotas?.trocarSenha, { Authorization: token }, answers);
    if (status) {
      const buttons = [{ text: 'Entendi', onPress: () => navigate('Logout') }];
      return show({ title: 'Atenção', message: textos?.textoAlterarSenhaSucesso, buttons });
    }
    const endsBiometrics = asList(critical).some((entry) => entry?.code === 'SUCCESS');
    if (endsBiometrics && isBiometryActivated()) await disableBiometria({ callAPI: false });
    show({ title: 'Atenção', message });
  });

  return (
    <Screen>
      <Header title="Redefina sua senha" />
      <AccessFormPage form={form} cabecalho={textos?.cabecalho} rodape={textos?.rodape}>
        <Button size="grande" onPress={send}>
          {textos?.botaoEnviar}
        </Button>
        <HelpCentreButton label={tituloAjuda} />
      </AccessFormPage>
      <LoadingOpacity carregando={carregando} />
    </Screen>
  );
}
