import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useAlert } from '../../../core/alert';
import { getConfigRecuperarSenha } from '../../../core/config';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { BaseApi, isUnanswered, isUnavailable, judgeSending } from '../../../core/http';
import { tellOutcome, toFailure } from '../../../core/navigation/outcome';
import { useReplace } from '../../../core/navigation/useReplace';
import { store, useDispatch } from '../../../core/store';
import { retryButtons, useIsMounted } from '../../../ui/hooks';
import {
  confirmarCodigoSetError,
  getCodigo,
  getNumeros,
  getToken,
  isExpirado,
  type RecuperarSenhaState,
} from '../slice';
import { EnumErroCodigo } from '../types';

/** Checks each entry too, because the list may have gaps. */
export const isCompleto = (codigo: RecuperarSenhaState['data']['codigo'], numeros: number) =>
  codigo.length === numeros && codigo.every(Boolean);

function checkOnServer(code: string) {
  const state = store.getState();
  const rota = getConfigRecuperarSenha(state)?.rotas?.recuperarSenhaConfirmarCodigo;
  const headers = { Authorization: getToken(state) };
  return new BaseApi(EnumFuncionalidade.Login).doRequest<{ codigoError?: unknown } | undefined>(rota, headers, {
    code,
  });
}

/** Checks the typed code. `onRefused` runs after each refusal. */
export function useVerificarCodigo(onRefused: () => void) {
  const dispatch = useDispatch();
  const replace = useReplace();
  const isMounted = useIsMounted();
  const { show } = useAlert();
  const [verificando, setVerificando] = useState(false);
  const sent = useRef<string>(undefined);

  const refuse = (codigoError?: unknown) => {
    onRefused();
    // If the code has expired meanwhile, that error stays.
    if (isExpirado(store.getState())) return;
    dispatch(
      confirmarCodigoSetError({
        status: true,
        codigo: Number(codigoError) || EnumErroCodigo.CODIGO_INVALIDO,
        titulo: 'Código incorreto',
        mensagem: 'Toque para limpar os campos',
      }),
    );
    Keyboard.dismiss();
  };

  const verificar = async () => {
    const state = store.getState();
    const codigo = getCodigo(state);
    if (isExpirado(state)) return;
    if (!isCompleto(codigo, getNumeros(state))) return refuse();
    const code = codigo.join('');
    if (sent.current === code) return;
    sent.current = code;
    setVerificando(true);
    const response = judgeSending(await checkOnServer(code));
    // The member has left the screen.
    if (!isMounted()) return;
    if (sent.current === code) {
      sent.current = undefined;
      setVerificando(false);
    }
    if (response.status) {
      replace('NovaSenha');
      return;
    }
    // The server may not have got the code, so the member can send it again.
    if (isUnanswered(response)) {
      const failure = toFailure(response);
      const buttons = retryButtons(() => void verificar());
      return tellOutcome('', { ...failure, failed: { ...failure.failed, buttons } }, show);
    }
    refuse(response.data?.codigoError);
    if (isUnavailable(response)) show({ title: 'Atenção', message: response.message });
  };

  return { verificando, verificar };
}
