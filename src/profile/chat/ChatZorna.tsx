import { ErrorComponent, LoadingScreen, ScreenFrame } from '../../components';
import { getBundleId, getInstaciaApp, getRotaZornaChat, updateConfig } from '../../core/config';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { encodeBase64Json } from '../../core/helpers/base64';
import { useConfig } from '../../core/hooks';
import { useHasBeenSeen } from '../../core/hooks/useHasBeenSeen';
import { getUser, hasValidUser } from '../../core/member/slice';
import { useDispatch, useSelector } from '../../core/store';
import { Screen } from '../../ui/layout';
import { ChatZornaInstancia } from './ChatZornaInstancia';

interface ParametrosChat {
  /** A secret: never logged or shown. */
  tokenInstanciaChat: string;
  aws: { regiaoBucketS3?: string };
}

/** The address of the chat's page, which reads these values unencoded. Two are tokens: never log the address. */
function useChatAddress(tokenInstancia: string | undefined, idFuncionalidade: string) {
  const rota = useSelector(getRotaZornaChat);
  const { token, usuarioLogado, zorna } = useSelector(getUser);
  const isLogged = useSelector(hasValidUser);
  if (!rota) return undefined;

  const member = { contato: { chaveUnica: usuarioLogado?.chaveUnica }, alocacao: zorna ?? undefined };
  const query = Object.entries({
    mwv: true,
    token: tokenInstancia,
    idFuncionalidade,
    bundle: getBundleId(),
    instanciaAplicacao: getInstaciaApp(),
    userid: encodeBase64Json(isLogged ? member : {}),
    tokenContato: token,
  });
  return `${rota}?${query.map(([name, value]) => `${name}=${value ?? ''}`).join('&')}`;
}

/** The chat's page has its own header. Until the page is shown, ours offers the way back. In a tab it loads at the first visit. */
export function ChatZorna() {
  const dispatch = useDispatch();
  const isSeen = useHasBeenSeen();
  const config = useConfig<ParametrosChat>(EnumFuncionalidade.ChatZorna, { clearOnClose: true });
  const { tokenInstanciaChat, aws } = config.parametrosFuncionalidade ?? {};
  const uri = useChatAddress(tokenInstanciaChat, EnumFuncionalidade.ChatZorna);

  if (!config.configurado || !uri) {
    return (
      <ScreenFrame config={config} skeleton={<LoadingScreen />}>
        <ErrorComponent callback={() => dispatch(updateConfig())} />
      </ScreenFrame>
    );
  }
  return (
    <Screen>
      {isSeen && (
        <ChatZornaInstancia uri={uri} tokenInstancia={tokenInstanciaChat} regiaoBucketS3={aws?.regiaoBucketS3} />
      )}
    </Screen>
  );
}
