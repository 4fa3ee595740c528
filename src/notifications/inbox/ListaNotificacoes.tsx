import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useConfig } from '../../core/hooks';
import { useRenewal } from '../../core/hooks/stale';
import { isUnavailable } from '../../core/http';
import { getPushNotificationAuthorizationStatus } from '../../core/push/slice';
import { useSelector } from '../../core/store';
import { NotificationPermission } from '../../platform/notifications';
import { ScreenFrame } from '../../ui/frame';
import { DinamicHeader, useScrolledHeader } from '../../ui/header';
import { useAppStateActions } from '../../ui/hooks';
import { AtivarNotificacao } from '../AtivarNotificacao';
import { getCacheErrorNotificacao, getCacheListaNotificacao, getCacheLoadingInicialNotificacao } from '../slice';
import { clearBadges, fetchMessages, refresh, reportAllRead, retry } from './actions';
import { EmptyList } from './listParts';
import { MessageList, useListView } from './MessageList';
import { Skeleton } from './Skeleton';

interface Parametros {
  tituloErro: string;
  textoErro: string;
}

/**
 * New messages stay marked until the member leaves the inbox. Then they are reported as read, if the list was shown.
 */
function useVisit(showsList: boolean) {
  const navigation = useNavigation();
  const hasShownList = useRef(false);

  useFocusEffect(
    useCallback(() => {
      refresh();
      clearBadges();
      return () => {
        clearBadges();
        if (hasShownList.current) reportAllRead();
        hasShownList.current = false;
      };
    }, []),
  );

  useFocusEffect(
    useCallback(() => {
      if (showsList) hasShownList.current = true;
    }, [showsList]),
  );

  useAppStateActions({
    onForeground: () => {
      if (navigation.isFocused()) clearBadges();
    },
  });
}

/** The last failure, unless messages are shown and no server had anything to say about them: then they stay. */
function useFailure() {
  const failure = useSelector(getCacheErrorNotificacao) || null;
  const hasMessages = useSelector((state) => getCacheListaNotificacao(state).length > 0);
  const isKept = hasMessages && isUnavailable(failure);
  const isRenewing = useRenewal(isKept ? 0 : null, async () => fetchMessages());
  return { error: isKept ? null : failure, isRenewing };
}

/** The inbox tab. It is mounted together with the tab bar, so that its badge shows before the first visit. */
export function ListaNotificacoes() {
  const title = useFuncionalidade(EnumFuncionalidade.InBox).getInfoFuncionalidadeTabBar()?.nome || 'Notificações';
  const config = useConfig<Parametros>(EnumFuncionalidade.InBox, { fetchOnOpen: true });
  const loading = useSelector(getCacheLoadingInicialNotificacao);
  const { error, isRenewing } = useFailure();
  const isAuthorized = useSelector(getPushNotificationAuthorizationStatus) === NotificationPermission.authorized;
  const scrolled = useScrolledHeader(title);
  const view = useListView();

  useEffect(() => {
    if (config.configurado) fetchMessages();
  }, [config.configurado]);
  useVisit(!loading && !error && isAuthorized);

  const { tituloErro, textoErro } = config.parametrosFuncionalidade ?? {};
  return (
    <ScreenFrame
      header={<DinamicHeader {...scrolled.header} back={false} />}
      // Stored messages show even if the configuration is missing.
      config={loading ? config : undefined}
      scrolled={scrolled}
      request={{ loading, error, isRenewing, fetchData: retry }}
      skeleton={<Skeleton />}
    >
      {isAuthorized ? (
        <MessageList
          title={title}
          view={view}
          scrolled={scrolled}
          empty={<EmptyList titulo={tituloErro} mensagem={textoErro} />}
        />
      ) : (
        <AtivarNotificacao inbox title={title} />
      )}
    </ScreenFrame>
  );
}
