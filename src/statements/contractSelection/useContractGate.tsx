import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { BeneficiarioAcessoFuncionalidade, DinamicHeader, ScreenFrame } from '../../components';
import { useConfig } from '../../core/hooks';
import { getPayloadExtratoPagamento, isReadyToFetch } from './rules';
import { useSelecaoContrato } from './useSelecaoContrato';

/** In the tab bar a statement has no way back, after which it would ask again. Its own tab asks instead. */
function useOwnTabPress(onPress: () => void) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    const tab = navigation.getParent<BottomTabNavigationProp<ParamListBase>>();
    return isFocused ? tab?.addListener('tabPress', onPress) : undefined;
  }, [navigation, isFocused, onPress]);
}

/**
 * For the first screen of a statement that may be drawn per contract. While there is a `picker`, the screen shows that;
 * `call` goes to `useFetchData` and waits for the pick. Configuration and pick end with the screen.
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
