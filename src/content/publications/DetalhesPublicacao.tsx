import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig, useFetchData } from '../../core/hooks';
import { mensagensPadrao } from '../../core/messages';
import { type StackScreenProps, useStackNavigation } from '../../core/navigation/routes';
import type { Talvez } from '../../core/types';
import { LoadingOpacity, setErrorComponent } from '../../ui/feedback';
import { Frame, ScreenFrame } from '../../ui/frame';
import { DinamicHeader } from '../../ui/header';
import { toDocument } from './documents';
import { Publication } from './Publication';
import type { ManuaisRevistasRoutes } from './routes';
import type { Publicacao } from './types';

export function DetalhesPublicacao({ route }: StackScreenProps<ManuaisRevistasRoutes, 'Detalhe_18'>) {
  const { document, idRegistro } = route.params ?? {};
  return (
    <ScreenFrame header={<Header title="Detalhes da publicação" />}>
      {idRegistro ? <ByRecordId idRegistro={idRegistro} /> : document && <Publication document={document} />}
    </ScreenFrame>
  );
}

/** The back button leads to the main list, even if the stack was opened at this screen. */
function Header({ title }: { title: string }) {
  const navigation = useStackNavigation<ManuaisRevistasRoutes>();
  return <DinamicHeader title={title} backHandler={() => navigation.popTo('ListaManuaisRevistas')} />;
}

const fromDetail = (received: Talvez<Publicacao>) => received && toDocument(received, received.nome_categoria);

/** Where the server gives no message, `BaseApi` fills in a general one. */
const toMessage = (message?: string) =>
  message && message !== mensagensPadrao.mensagemErroApi ? message : 'Não foi possível obter o manual ou revista.';

function ByRecordId({ idRegistro }: { idRegistro: string | number }) {
  const config = useConfig(EnumFuncionalidade.ManuaisRevistas);
  const request = useFetchData({
    ...config.route('detalhe'),
    payload: { idAreaManuais: idRegistro },
    subject: idRegistro,
    checkBodyStatus: true,
    formatPayloadEntrada: fromDetail,
  });
  return (
    <Frame
      config={config}
      request={request}
      skeleton={<LoadingOpacity carregando texto="Carregando..." />}
      renderError={(failure) => setErrorComponent({ ...failure, message: toMessage(failure.message) })}
    >
      {(document) => <Publication document={document} />}
    </Frame>
  );
}
