import { useEffect } from 'react';
import { DinamicHeader, Frame, LoadingOpacity } from '../../components';
import { show } from '../../core/alert';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig, useFetchData } from '../../core/hooks';
import { responseError } from '../../core/http';
import { mensagensPadrao } from '../../core/messages';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { links } from '../../platform/links';
import { useIsInFront } from '../../platform/modal';
import { Screen } from '../../ui/layout';
import { getExibeHeaderWebview, getExibeVoltarWebview, getNomeFuncionalidade, getRotaObtemLinkMagico } from './config';
import type { LinkParams, PartnerRoutes } from './routes';

const cannotOpen = { title: 'Atenção', message: mensagensPadrao.mensagemErroApi };

interface LinkMagico {
  linkMagico?: Talvez<{ app?: Talvez<string> }>;
}

/** Fetches the link by which this person enters the partner's service. An answer without a link counts as a failure. */
function useFetchLinkMagico({ beneficiario }: LinkParams) {
  const rota = useSelector(getRotaObtemLinkMagico);
  const { data, reason, loading, error, fetchData, missingRoute } = useFetchData<LinkMagico>({
    configurado: Boolean(beneficiario && rota),
    idFuncionalidade: EnumFuncionalidade.ProntoAtendimentoConexa,
    rota,
    payload: beneficiario,
    subject: beneficiario && ('id' in beneficiario ? beneficiario.id : beneficiario.numeroContrato),
    // A new link would open at once.
    staysAsOpened: true,
  });
  const lacksAddress = !loading && !data?.linkMagico?.app;
  const missing = lacksAddress ? { ...responseError(), message: reason ?? cannotOpen.message } : null;
  return { data, loading, error: error ?? missing, refetch: fetchData, missingRoute };
}

type Props = StackScreenProps<PartnerRoutes, 'WebViewProntoAtendimentoConexa'>;

/**
 * Once this screen is in front, opens the partner's link outside the application and returns to the choice of a person.
 */
export function WebViewProntoAtendimentoConexa({ route, navigation }: Props) {
  const config = useConfig(EnumFuncionalidade.ProntoAtendimentoConexa);
  const nome = useSelector(getNomeFuncionalidade);
  const exibeHeader = useSelector(getExibeHeaderWebview);
  const exibeVoltar = useSelector(getExibeVoltarWebview);
  const { data, refetch, ...request } = useFetchLinkMagico({ beneficiario: route.params?.beneficiario });
  const address = data?.linkMagico?.app;
  const isInFront = useIsInFront();

  useEffect(() => {
    if (!address || !isInFront) return;
    links.open(address).catch(() => show(cannotOpen));
    navigation.goBack();
  }, [address, isInFront, navigation]);

  // After a failure there is always a back button, even if the operator hides it otherwise.
  const hasFailed = Boolean(request.error) || request.missingRoute;
  return (
    <Screen>
      {Boolean(exibeHeader || hasFailed) && <DinamicHeader title={nome} back={hasFailed || exibeVoltar !== false} />}
      <Frame config={config} request={{ ...request, fetchData: refetch }} skeleton={<LoadingOpacity carregando />}>
        {null}
      </Frame>
    </Screen>
  );
}
