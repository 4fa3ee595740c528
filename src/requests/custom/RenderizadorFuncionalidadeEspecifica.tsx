import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { DinamicHeader, ErrorComponent, RenderTermo } from '../../components';
import { getIdTermosUsoPadrao } from '../../core/config';
import type { ScreenProps } from '../../core/functionalities/routeParams';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useHasBeenSeen } from '../../core/hooks/useHasBeenSeen';
import { hasValidUser } from '../../core/member/slice';
import { closePlace } from '../../core/navigation/places';
import { useSelector } from '../../core/store';
import { Screen } from '../../ui/layout';
import { ListByContratoSkeleton } from '../../ui/records/ListByContratoSkeleton';
import { DetalheSolicitacao } from '../detail/DetalheSolicitacao';
import { usePageLoad } from '../hosted';
import { SolicitacoesStack } from '../lists/stacks';
import { ChatBot } from './chatbot/ChatBot';
import { FuncionalidadeWebview } from './page/FuncionalidadeWebview';
import type { EspecificaParams } from './routes';
import { useCloseScreen } from './useCloseScreen';
import { useConfigEspecifica } from './useConfigEspecifica';

interface TermoUsoProps {
  idTermoUso?: string;
  titulo?: string;
  idFuncionalidade?: string;
  aceitarTermoUso: () => void;
  recusarTermoUso: () => void;
  erroTermoUso: () => void;
}

function TermoUso({ idTermoUso, titulo, idFuncionalidade = '', ...outcomes }: TermoUsoProps) {
  const idPadrao = useSelector(getIdTermosUsoPadrao);
  return (
    <RenderTermo
      idTermo={idTermoUso || idPadrao}
      titulo={titulo}
      idFuncionalidade={idFuncionalidade}
      readOnly={false}
      callbackAceito={outcomes.aceitarTermoUso}
      callbackRecusa={outcomes.recusarTermoUso}
      callbackErro={outcomes.erroTermoUso}
    />
  );
}

function useRenderizadorFuncionalidadeEspecifica(params: EspecificaParams = {}) {
  const id = String(params.idFuncionalidade ?? '');
  const { config, loading, error, refetch } = useConfigEspecifica(id);
  const { getInfoFuncionalidade } = useFuncionalidade(id);
  const isMember = useSelector(hasValidUser);
  const leave = useCloseScreen();
  const isSeen = useHasBeenSeen();
  const [acceptedFor, setAcceptedFor] = useState<string>();
  const page = usePageLoad();
  const pageShown = page.state === 'shown';
  const parametros = config?.parametros ?? {};
  const { fluxo, idTemplateSolicitacao, AberturaWebviewMobile, idTermoDeUso } = parametros;
  // In a tab, a conversation, a page and its terms wait for the first visit.
  const isWaiting = Boolean(config) && !isSeen && Boolean(fluxo || !idTemplateSolicitacao);

  // Below what a notification has opened there, they would begin at the way back.
  const { key } = useRoute();
  const isCovered = useNavigationState(({ routes }) => routes.at(-1)?.key !== key);
  useEffect(() => {
    if (isWaiting && isCovered) closePlace(key);
  }, [isWaiting, isCovered, key]);

  function renderComponent() {
    if (loading) return <ListByContratoSkeleton options={2} tallCards />;
    if (error?.internetConnection === false) return <ErrorComponent type="internet" callback={refetch} />;
    if (!config) return <ErrorComponent mensagem={error?.message} callback={refetch} />;
    if (isWaiting) return null;
    if (fluxo) return <ChatBot routeParams={params} config={config} />;
    if (idTemplateSolicitacao && (params.idRegistro || params.idOcorrencia))
      return <DetalheSolicitacao route={{ params }} />;
    if (idTemplateSolicitacao) return <SolicitacoesStack config={config} />;
    if (!AberturaWebviewMobile) return <ErrorComponent type="vazio" titulo="Funcionalidade indisponível" />;
    if (!isMember || !idTermoDeUso || acceptedFor === id)
      return <FuncionalidadeWebview config={config} events={page.events} />;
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

  // The page may have its own back button, but until it shows, the member needs ours.
  const wantsHeader = !pageShown || (parametros.exibeHeader ?? true);
  return {
    showHeader: !fluxo && !idTemplateSolicitacao && wantsHeader,
    showBack: !pageShown || parametros.exibeBotaoVoltar !== false,
    title: config || loading ? config?.nome : getInfoFuncionalidade()?.nome,
    config,
    renderComponent,
  };
}

/** The first screen of every functionality that an operator has added. Its configuration decides what it shows. */
export function RenderizadorFuncionalidadeEspecifica({ route }: ScreenProps<EspecificaParams>) {
  const { showHeader, title, showBack, config, renderComponent } = useRenderizadorFuncionalidadeEspecifica(
    route?.params,
  );
  // The screens for requests leave room for the phone's bars themselves.
  const hasOwnScreens = !config?.parametros?.fluxo && config?.parametros?.idTemplateSolicitacao;
  return (
    <Screen edges={hasOwnScreens ? [] : undefined}>
      {showHeader && <DinamicHeader title={title} showLine back={showBack} />}
      {renderComponent()}
    </Screen>
  );
}
