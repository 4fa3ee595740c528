import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { BeneficiarioAcessoFuncionalidade, DinamicHeader, ScreenFrame } from '../../components';
import { useConfig } from '../../core/hooks';
import { useDispatch, useSelector } from '../../core/store';
import type { ConfiguracaoFuncionalidade, Talvez } from '../../core/types';
import { type Escolha, setContratoValue } from './slice';

type Config = Talvez<ConfiguracaoFuncionalidade>;

const utilizaSelecaoContrato = (config: Config) => Boolean(config?.parametros?.utilizaSelecaoContrato);

const isReadyToFetch = (config: Config, escolha?: Escolha) =>
  Boolean(config?.idFuncionalidade) && (!utilizaSelecaoContrato(config) || Boolean(escolha));

const getPayloadExtratoPagamento = (config: Config, escolha?: Escolha) =>
  utilizaSelecaoContrato(config) ? { contrato: { numeroContrato: escolha?.numeroContrato } } : null;

function useSelecaoContrato(idFuncionalidade: string) {
  const dispatch = useDispatch();
  return {
    contratoSelecionado: useSelector((state) => state.selecaoContrato[idFuncionalidade]),
    setContrato: useCallback(
      (data: Escolha) => void dispatch(setContratoValue({ idFuncionalidade, data })),
      [dispatch, idFuncionalidade],
    ),
    clearContrato: useCallback(
      () => void dispatch(setContratoValue({ idFuncionalidade })),
      [dispatch, idFuncionalidade],
    ),
  };
}

/** Members choose again by going back. In the tab bar there is no back button, so a press on the open tab does it. */
function useOwnTabPress(onPress: () => void) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    const tab = navigation.getParent<BottomTabNavigationProp<ParamListBase>>();
    return isFocused ? tab?.addListener('tabPress', onPress) : undefined;
  }, [navigation, isFocused, onPress]);
}

/**
 * For the first screen of a statement. If the operator wants a contract chosen first, the screen must show `picker`;
 * `call`, which goes to `useFetchData`, waits for the choice. When the screen closes, the configuration and the choice
 * are cleared.
 */
export function useContractGate<Parametros extends object>(idFuncionalidade: string, routeName: string) {
  const config = useConfig<Parametros>(idFuncionalidade, { clearOnClose: true });
  const { contratoSelecionado, setContrato, clearContrato } = useSelecaoContrato(idFuncionalidade);
  useEffect(() => clearContrato, [clearContrato]);
  useOwnTabPress(clearContrato);

  const isReady = isReadyToFetch(config.configFuncionalidade, contratoSelecionado);
  const payload = getPayloadExtratoPagamento(config.configFuncionalidade, contratoSelecionado) ?? undefined;
  const picker = config.configurado && !isReady && (
    <ScreenFrame header={<DinamicHeader showLine title={config.textosFuncionalidade?.tituloTelaSelecaoContrato} />}>
      <BeneficiarioAcessoFuncionalidade idFuncionalidade={idFuncionalidade} callback={setContrato} />
    </ScreenFrame>
  );

  const subject = contratoSelecionado?.numeroContrato;
  return { config, picker, call: { ...config.route(routeName), configurado: isReady, subject, payload } };
}
