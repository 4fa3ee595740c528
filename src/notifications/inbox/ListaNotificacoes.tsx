import { useEffect } from 'react';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useConfig } from '../../core/hooks';
import { getPushNotificationAuthorizationStatus } from '../../core/push/slice';
import { useSelector } from '../../core/store';
import { NotificationPermission } from '../../platform/notifications';
import { ScreenFrame } from '../../ui/frame';
import { DinamicHeader, useScrolledHeader } from '../../ui/header';
import { AtivarNotificacao } from '../AtivarNotificacao';
import { getCacheErrorNotificacao, getCacheLoadingInicialNotificacao } from '../slice';
import { fetchMessages, retry } from './actions';
import { EmptyList } from './listParts';
import { MessageList, useListView } from './MessageList';
import { Skeleton } from './Skeleton';
import { useVisit } from './useVisit';

interface Parametros {
  tituloErro: string;
  textoErro: string;
}

/** The inbox tab. It opens with the tab bar, so the badge is there before the first visit. */
export function ListaNotificacoes() {
  const title = useFuncionalidade(EnumFuncionalidade.InBox).getInfoFuncionalidadeTabBar()?.nome || 'Notificações';
  const config = useConfig<Parametros>(EnumFuncionalidade.InBox, { fetchOnOpen: true });
  const loading = useSelector(getCacheLoadingInicialNotificacao);
  const error = useSelector(getCacheErrorNotificacao) || null;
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
      // What the cache holds shows without the configuration.
      config={loading ? config : undefined}
      scrolled={scrolled}
      request={{ loading, error, fetchData: retry }}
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
