import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { setConfigFuncionalidade, setConfigFuncionalidadeLoading } from '../core/functionalityConfig/slice';
import { findCartaoVirtual, findDadosBeneficiario, type SecaoFamiliar } from '../core/member';
import { getModelosCartaoVirtual } from '../core/member/cardModels';
import { getBeneficiarios } from '../core/member/slice';
import type { Beneficiario } from '../core/member/types';
import type { StackScreenProps } from '../core/navigation/routes';
import { getStatusInternetConnection } from '../core/network/slice';
import { useDispatch, useSelector } from '../core/store';
import { BaseShimmer } from '../ui/feedback';
import { ScreenFrame } from '../ui/frame';
import { DinamicHeader } from '../ui/header';
import { EscolhaNoGrupo, useGrupoDoPerfil } from '../ui/people';
import { useStyles, windowWidth } from '../ui/theme';
import { getConfigCartao, getErrorConfig, getLoadingConfig, getParametros } from './config';
import type { CartaoVirtualRoutes } from './routes';
import { getLoadingCartaoVirtual, getPedidosCartaoVirtual, TipoCartaoVirtual } from './slice';
import type { ChaveBeneficiario } from './types';
import { useFetchModelos } from './useModelo';

const idFuncionalidade = EnumFuncionalidade.CartaoVirtual;

/** Refreshes the configuration and the models when the screen opens. Without a connection the stored ones are used. */
function useRefreshedCards() {
  const dispatch = useDispatch();
  const isConnected = useSelector(getStatusInternetConnection);
  const fetchModelos = useFetchModelos();
  const hasConfig = Boolean(useSelector(getConfigCartao)?.idFuncionalidade);
  const loadingConfig = useSelector(getLoadingConfig);
  const loadingModelos = useSelector(getLoadingCartaoVirtual);
  const error = useSelector(getErrorConfig);
  const [source, setSource] = useState<'server' | 'answered' | 'stored'>();

  const fetchConfig = (): undefined => {
    setSource(isConnected ? 'server' : 'stored');
    dispatch(setConfigFuncionalidadeLoading(idFuncionalidade, Boolean(isConnected)));
    if (!isConnected) return;
    dispatch(setConfigFuncionalidade(idFuncionalidade));
    fetchModelos();
  };
  const fetchOnOpen = useEffectEvent(fetchConfig);
  useEffect(() => fetchOnOpen(), []);

  // The flags mean this load only until it ends: a renewed login loads the cards too, and the list must stay meanwhile.
  if (source === 'server' && !loadingConfig && !loadingModelos) setSource('answered');
  const loading = !source || source === 'server';
  return {
    configurado: hasConfig && !loading,
    loadingConfigFuncionalidade: loading,
    errorConfig: source === 'stored' ? { internetConnection: false } : error,
    fetchConfig,
  };
}

/** Asks whose card is wanted, and opens the kind of card that this person has. */
export function SelecaoBeneficiario({ navigation }: StackScreenProps<CartaoVirtualRoutes, 'SelecaoBeneficiario'>) {
  const config = useRefreshedCards();
  const perfilUsuario = useSelector(getParametros)?.dashboard?.perfilUsuario;
  const beneficiarios = useSelector(getBeneficiarios);
  const modelos = useSelector(getModelosCartaoVirtual);
  const pedidos = useSelector(getPedidosCartaoVirtual);
  const [choseUnanswered, setChoseUnanswered] = useState(false);

  const findCartao = ({ chaveUnica, numeroContrato }: ChaveBeneficiario) =>
    findDadosBeneficiario(chaveUnica, beneficiarios, numeroContrato)?.cartao;

  /** Whether no server has said yet if this card has a model. The card's screen would say that it has none. */
  const isUnanswered = (cartao: Beneficiario['cartao']) =>
    Boolean(cartao) &&
    !findCartaoVirtual(modelos, cartao?.modeloCartao) &&
    !pedidos.includes(String(cartao?.modeloCartao));

  const validateParamsFromLogin = (secoes: SecaoFamiliar[]) =>
    secoes.map((secao) => ({
      ...secao,
      data: secao.data.filter((entrada) => findCartao(entrada)?.apresentaCartaoVirtual),
    }));

  // Loads at the same time as the configuration, so that without a connection the member waits for only one time-out.
  const grupo = useGrupoDoPerfil({ idFuncionalidade, initialCallback: validateParamsFromLogin, perfilUsuario });
  const fetchConfig = (): undefined => {
    setChoseUnanswered(false);
    config.fetchConfig();
    void grupo.fetchBeneficiatios();
  };

  const selecaoBeneficiario = (entrada: ChaveBeneficiario) => {
    const cartao = findCartao(entrada);
    const modelo = cartao && findCartaoVirtual(modelos, cartao.modeloCartao);
    if (isUnanswered(cartao)) return setChoseUnanswered(true);
    if (!modelo || modelo.tipo === TipoCartaoVirtual.padrao) navigation.navigate('CarteirinhaVirtual', entrada);
    else navigation.navigate('CartaoRavinel', { beneficiarioSelecionado: entrada });
  };

  const lacksAll = beneficiarios?.length && beneficiarios.every(({ cartao }) => isUnanswered(cartao));
  const error = lacksAll || choseUnanswered ? { internetConnection: config.errorConfig?.internetConnection } : null;
  return (
    <ScreenFrame
      config={{ ...config, fetchConfig }}
      request={{ loading: grupo.loadingGrupoFamiliar, isRenewing: grupo.isRenewing, error, fetchData: fetchConfig }}
      header={<DinamicHeader title="Selecionar o beneficiário" />}
      skeleton={<Skeleton />}
    >
      <EscolhaNoGrupo grupo={grupo.beneficiarios} callback={selecaoBeneficiario} />
    </ScreenFrame>
  );
}

const three = [1, 2, 3];

function Skeleton() {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.skeleton}>
      {three.map((contrato) => (
        <View key={contrato}>
          <BaseShimmer height={30} marginTop={20} />
          {three.map((pessoa) => (
            <BaseShimmer key={pessoa} width={windowWidth - 30} height={70} borderRadius={10} marginTop={10} />
          ))}
        </View>
      ))}
    </View>
  );
}

const getStyles = () => StyleSheet.create({ skeleton: { flex: 1, paddingHorizontal: 15, overflow: 'hidden' } });
