import { useEffect } from 'react';
import { BeneficiarioAcessoFuncionalidade, DinamicHeader, ScreenFrame } from '../../components';
import { useConfig } from '../../core/hooks';
import { getPayloadExtratoPagamento, isReadyToFetch } from './rules';
import { useSelecaoContrato } from './useSelecaoContrato';

/**
 * For the first screen of a statement that may be drawn per contract. While there is a `picker`, the screen shows that;
 * `call` goes to `useFetchData` and waits for the pick. Configuration and pick end with the screen.
 */
export function useContractGate<Parametros extends object>(idFuncionalidade: string, routeName: string) {
  const config = useConfig<Parametros>(idFuncionalidade, { clearOnClose: true });
  const { contratoSelecionado, setContrato, clearContrato } = useSelecaoContrato(idFuncionalidade);
  useEffect(() => clearContrato, [clearContrato]);

  const isReady = isReadyToFetch(config.configFuncionalidade, contratoSelecionado);
  const payload = getPayloadExtratoPagamento(config.configFuncionalidade, contratoSelecionado) ?? undefined;
  const picker = config.configurado && !isReady && (
    <ScreenFrame header={<DinamicHeader showLine title={config.textosFuncionalidade?.tituloTelaSelecaoContrato} />}>
      <BeneficiarioAcessoFuncionalidade idFuncionalidade={idFuncionalidade} callback={setContrato} />
    </ScreenFrame>
  );

  return { config, picker, call: { ...config.route(routeName), configurado: isReady, payload } };
}
