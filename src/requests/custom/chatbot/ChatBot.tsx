import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DinamicHeader, ErrorComponent, LoadingOpacity, WebView } from '../../../components';
import { getBundleId, getConfigVersion, getInstaciaApp, getRotaChatBotWeb } from '../../../core/config';
import { encodeBase64Json } from '../../../core/helpers/base64';
import { toNumber } from '../../../core/helpers/values';
import { getTokenUsuarioLogado } from '../../../core/member/slice';
import { useSelector } from '../../../core/store';
import { DocumentsManager } from '../../../forms/DocumentsManager';
import { build } from '../../../platform/build';
import { useStyles } from '../../../ui/theme';
import { BAIXANDO_ARQUIVO, chatPage, PageRoom, SiteHeader, useOwnPages, usePageLoad } from '../../hosted';
import type { EspecificaParams } from '../routes';
import type { ConfigEspecifica } from '../types';
import { useCloseScreen } from '../useCloseScreen';
import { useAppState, useKeyboardGlobals } from './pageScripts';
import { enumPlataforma } from './protocol';
import { Skeleton, useSkeleton } from './Skeleton';
import { useChatBotHandler } from './useChatBotHandler';

interface InstanciaProps {
  idFuncionalidade?: string | number;
  taskRequestId?: string | number;
  config: ConfigEspecifica;
}

const DEFAULT_SKELETON_SECONDS = 30;

export function ChatBot({ routeParams, config }: { routeParams: EspecificaParams; config: ConfigEspecifica }) {
  const { idFuncionalidade, idRegistro } = routeParams;
  // The key starts a new conversation for another task.
  return (
    <ChatBotInstancia key={idRegistro} idFuncionalidade={idFuncionalidade} taskRequestId={idRegistro} config={config} />
  );
}

/** The page reads its parameter unencoded. It holds the member's token: never log the address. */
function useAddress({ idFuncionalidade, taskRequestId }: InstanciaProps) {
  const rota = useSelector(getRotaChatBotWeb);
  // Another version would load the page anew, and end the conversation.
  const [versao] = useState(useSelector(getConfigVersion));
  const token = useSelector(getTokenUsuarioLogado);
  const params = encodeBase64Json({
    bundle: getBundleId() ?? undefined,
    idFuncionalidade,
    instanciaAplicacao: getInstaciaApp(),
    versao: versao ?? undefined,
    plataforma: enumPlataforma.MOBILE,
    authorization: token || undefined,
    so: build.platformName,
    taskRequestId: taskRequestId ?? undefined,
  });
  return rota && `${rota}?params=${params}`;
}

function ChatBotInstancia(props: InstanciaProps) {
  const styles = useStyles(getStyles);
  const uri = useAddress(props);
  const leave = useCloseScreen();
  const { page, isElsewhere, goBackOr, onShown, onNavigationStateChange, fromOwn } = useOwnPages(uri ?? '');
  const { loadingDownload, loadingSkeleton, onPostMessageHandler, showUploadComponent, ...upload } =
    useChatBotHandler();
  const { state, events } = usePageLoad();
  const isCovered = useSkeleton(
    loadingSkeleton && state !== 'failed',
    toNumber(props.config.parametros?.mobile?.timeoutLoadingApp, DEFAULT_SKELETON_SECONDS),
  );
  useAppState(page);
  useKeyboardGlobals(page);

  if (!uri) {
    return (
      <>
        <DinamicHeader />
        <ErrorComponent />
      </>
    );
  }
  return (
    <View style={styles.screen}>
      {isElsewhere && <SiteHeader title={props.config.nome} onBack={() => goBackOr(leave)} />}
      {state !== 'shown' && !isElsewhere && !isCovered && <DinamicHeader title={props.config.nome} showLine />}
      <PageRoom>
        <WebView
          {...chatPage}
          {...events}
          ref={page}
          source={{ uri }}
          bounces={false}
          renderLoadingOpacity={false}
          onShown={onShown}
          onNavigationStateChange={onNavigationStateChange}
          onMessage={fromOwn(onPostMessageHandler)}
        />
      </PageRoom>
      {isCovered && <Skeleton />}
      <LoadingOpacity carregando={loadingDownload} texto={BAIXANDO_ARQUIVO} />
      <DocumentsManager showUplodComponent={showUploadComponent} {...upload} />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ screen: { flex: 1 } });
