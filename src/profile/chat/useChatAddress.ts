import { getBundleId, getInstaciaApp, getRotaZornaChat } from '../../core/config';
import { encodeBase64Json } from '../../core/helpers/base64';
import { getUser, hasValidUser } from '../../core/member/slice';
import { useSelector } from '../../core/store';

/** The page reads its values unencoded. Two of them are tokens: never log the address. */
export function useChatAddress(tokenInstancia: string | undefined, idFuncionalidade: string) {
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
