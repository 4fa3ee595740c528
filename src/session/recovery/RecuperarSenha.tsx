import { getConfigRecuperarSenha } from '../../core/config';
import { useDispatch, useSelector } from '../../core/store';
import { Button } from '../../ui/button';
import { useSingleRun } from '../../ui/hooks';
import { AccessFormPage, readAnswers, useAccessForm } from '../accessPage';
import { HelpCentreButton } from '../helpCentre';
import { getLoadingRecuperarSenha, solicitarRecuperarSenhaSaga } from './slice';
import { startStep } from './startStep';

/** The first step: who has forgotten the password. */
export function RecuperarSenha() {
  const dispatch = useDispatch();
  const { rotas, parametros } = useSelector(getConfigRecuperarSenha) ?? {};
  const textos = parametros?.textos;
  const loading = useSelector(getLoadingRecuperarSenha);
  const form = useAccessForm(parametros?.formularios?.formIdentificacao, 10);

  const { run: send } = useSingleRun(async () => {
    const payload = await readAnswers(form);
    if (!payload) return;
    startStep(() => dispatch(solicitarRecuperarSenhaSaga({ rota: rotas?.recuperarSenhaIdentificacao, payload })));
  });

  return (
    <AccessFormPage
      form={form}
      cabecalho={textos?.esqueciSenhaCabecalho}
      rodape={textos?.esqueciSenhaRodape}
      carregando={loading}
    >
      <Button size="grande" onPress={send}>
        {textos?.esqueciSenhaBotaoEnviar}
      </Button>
      <HelpCentreButton />
    </AccessFormPage>
  );
}
