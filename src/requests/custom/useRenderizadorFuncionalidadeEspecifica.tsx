import { useState } from 'react';
import { ErrorComponent } from '../../components';
import { hasValidUser } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import { ListByContratoSkeleton } from '../../ui/records/ListByContratoSkeleton';
import { DetalheSolicitacao } from '../detail/DetalheSolicitacao';
import { SolicitacoesStack } from '../lists/stacks';
import { ChatBot } from './chatbot/ChatBot';
import { FuncionalidadeWebview } from './page/FuncionalidadeWebview';
import type { EspecificaParams } from './routes';
import { TermoUso } from './TermoUso';
import { useConfig } from './useConfig';
import { useLeave } from './useLeave';

export function useRenderizadorFuncionalidadeEspecifica(params: EspecificaParams = {}) {
  const id = String(params.idFuncionalidade ?? '');
  const { config, loading, error, refetch } = useConfig(id);
  const isMember = useSelector(hasValidUser);
  const leave = useLeave();
  const [acceptedFor, setAcceptedFor] = useState<string>();
  const [pageShown, setPageShown] = useState(false);
  const parametros = config?.parametros ?? {};
  const { fluxo, idTemplateSolicitacao, AberturaWebviewMobile, idTermoDeUso } = parametros;

  function renderComponent() {
    if (loading) return <ListByContratoSkeleton options={2} tallCards />;
    if (error?.internetConnection === false) return <ErrorComponent type="internet" callback={refetch} />;
    if (!config) return <ErrorComponent mensagem={error?.message} callback={refetch} />;
    if (fluxo) return <ChatBot routeParams={params} config={config} />;
    if (idTemplateSolicitacao && (params.idRegistro || params.idOcorrencia))
      return <DetalheSolicitacao route={{ params }} />;
    if (idTemplateSolicitacao) return <SolicitacoesStack config={config} />;
    if (!AberturaWebviewMobile) return null;
    if (!isMember || !idTermoDeUso || acceptedFor === id)
      return <FuncionalidadeWebview config={config} onPageShown={setPageShown} />;
    return (
      <TermoUso
        idTermoUso={idTermoDeUso}
        titulo={parametros.textos?.tituloTermoDeUso}
        idFuncionalidade={config.idFuncionalidade}
        aceitarTermoUso={() => setAcceptedFor(id)}
        recusarTermoUso={leave}
        erroTermoUso={leave}
      />
    );
  }

  // A page may bring its own way back. Until it shows, the member needs ours.
  const awaitsPage = Boolean(AberturaWebviewMobile) && !pageShown;
  const wantsHeader = !('exibeHeader' in parametros) || Boolean(parametros.exibeHeader);
  return {
    showHeader: !fluxo && !idTemplateSolicitacao && (wantsHeader || awaitsPage),
    showBack: parametros.exibeBotaoVoltar !== false || awaitsPage,
    config,
    renderComponent,
  };
}
