import { useEffect } from 'react';
import { DinamicHeader, Frame, LoadingOpacity } from '../../components';
import { show } from '../../core/alert';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig } from '../../core/hooks';
import { mensagensPadrao } from '../../core/messages';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { links } from '../../platform/links';
import { useIsInFront } from '../../platform/modal';
import { Screen } from '../../ui/layout';
import { getExibeHeaderWebview, getExibeVoltarWebview, getNomeFuncionalidade } from './config';
import type { PartnerRoutes } from './routes';
import { useFetchLinkMagico } from './useFetchLinkMagico';

const cannotOpen = { title: 'Atenção', message: mensagensPadrao.mensagemErroApi };

type Props = StackScreenProps<PartnerRoutes, 'WebViewProntoAtendimentoConexa'>;

/** Hands the partner's link to the system, once the member looks at this screen, and returns to the picker. */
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

  // An error view keeps its way back, whatever the operator hides.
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
