import { StyleSheet, View } from 'react-native';
import { ErrorComponent, LoadingOpacity, WebView } from '../../components';
import { getBundleId, getInstaciaApp, getRotaChatBotWeb } from '../../core/config';
import { getTokenUsuarioLogado } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useStyles } from '../../ui/theme';
import { COMANDOS, type MensagemChatBot } from '../custom/chatbot/protocol';
import { useCloseScreen } from '../custom/useCloseScreen';
import { readMessage } from '../hosted/messages';
import { PageRoom } from '../hosted/PageRoom';
import { SiteHeader } from '../hosted/SiteHeader';
import { useOwnPages } from '../hosted/useOwnPages';
import { BAIXANDO_ARQUIVO, usePageDownload } from '../hosted/usePageDownload';

/** A conversation with the chatbot, as its own page shows it. */
export function ConversasChatBot({ protocolo }: { protocolo: Talvez<string | number> }) {
  const styles = useStyles(getStyles);
  const rota = useSelector(getRotaChatBotWeb);
  const token = useSelector(getTokenUsuarioLogado);
  const { downloading, downloadFile } = usePageDownload();
  const leave = useCloseScreen();
  const { page, isElsewhere, goBackOr, onShown, onNavigationStateChange, fromOwn } = useOwnPages(rota ?? '');
  if (!rota) return <ErrorComponent />;

  // The page reads these values unencoded. The address holds the token: never log it.
  const query = `token=${token ?? ''}&bundle=${getBundleId()}&instanciaAplicacao=${getInstaciaApp()}`;
  return (
    <View style={styles.tab}>
      {isElsewhere && <SiteHeader onBack={() => goBackOr(leave)} />}
      <PageRoom>
        <WebView
          ref={page}
          source={{ uri: `${rota}/#/history?${query}&protocolo=${protocolo ?? ''}` }}
          cacheEnabled={false}
          incognito
          bounces={false}
          onShown={onShown}
          onNavigationStateChange={onNavigationStateChange}
          onMessage={fromOwn(({ nativeEvent }) => {
            const message = readMessage<MensagemChatBot>(nativeEvent.data);
            if (message?.command === COMANDOS.DOWNLOAD) void downloadFile(message.data);
          })}
        />
      </PageRoom>
      <LoadingOpacity carregando={downloading} texto={BAIXANDO_ARQUIVO} />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ tab: { flex: 1 } });
