import { Button, Header, LoadingOpacity } from '../../components';
import { getConfigCentralDeAjuda, getConfigTrocarSenha } from '../../core/config';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { asList } from '../../core/helpers/values';
import { BaseApi, judgeSending } from '../../core/http';
import { getTokenUsuarioLogado } from '../../core/member/slice';
import { type Outcome, toFailure } from '../../core/navigation/outcome';
import { navigate } from '../../core/navigation/service';
import { useSelector } from '../../core/store';
import { AccessFormPage, HelpCentreButton, readAnswers, useAccessForm } from '../../session/accessPage';
import { useBiometrics } from '../../session/biometrics';
import { useSending } from '../../ui/hooks';
import { Screen } from '../../ui/layout';

/** Sets a new password and logs the member out, so that the next login uses it. */
export function TrocarSenha() {
  const { isBiometryActivated, disableBiometria } = useBiometrics();
  const { rotas, parametros } = useSelector(getConfigTrocarSenha) ?? {};
  const textos = parametros?.textos;
  const tituloAjuda = useSelector(getConfigCentralDeAjuda)?.parametros?.textos?.tituloNavegacao;
  const token = useSelector(getTokenUsuarioLogado);
  const form = useAccessForm(parametros?.formularios?.formTrocarSenha, 10);

  const { sending: carregando, send } = useSending(async (): Promise<Outcome> => {
    const answers = await readAnswers(form);
    if (!answers) return {};
    const api = new BaseApi(EnumFuncionalidade.TrocarSenha);
    const response = judgeSending(await api.doRequest(rotas?.trocarSenha, { Authorization: token }, answers));
    if (response.status) {
      const buttons = [{ text: 'Entendi', onPress: () => navigate('Logout') }];
      return {
        done: {
          title: 'Atenção',
          message: textos?.textoAlterarSenhaSucesso ?? 'Sua senha foi alterada. Entre de novo com a nova senha.',
          buttons,
        },
      };
    }
    const endsBiometrics = asList(response.critical).some((entry) => entry?.code === 'SUCCESS');
    if (endsBiometrics && isBiometryActivated()) await disableBiometria({ callAPI: false });
    const whenLost = 'Sua senha pode ter sido alterada: da próxima vez, tente primeiro a nova.';
    return { ...toFailure(response), whenLost };
  });

  return (
    <Screen>
      <Header title="Redefina sua senha" />
      <AccessFormPage form={form} cabecalho={textos?.cabecalho} rodape={textos?.rodape}>
        <Button decides size="grande" onPress={send}>
          {textos?.botaoEnviar ?? 'Alterar senha'}
        </Button>
        <HelpCentreButton label={tituloAjuda} />
      </AccessFormPage>
      <LoadingOpacity carregando={carregando} />
    </Screen>
  );
}
