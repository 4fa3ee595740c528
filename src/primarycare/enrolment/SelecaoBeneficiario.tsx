import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { BeneficiarioAcessoFuncionalidade, DinamicHeader, ScreenFrame } from '../../components';
import { useAlert } from '../../core/alert';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useDispatch, useSelector } from '../../core/store';
import { SectionsSkeleton } from '../../ui/feedback/SectionsSkeleton';
import { useOwnRecord } from '../../ui/people';
import { getParametros, getTextos, hasConfigAPS, useConfigAPS } from '../config';
import { useAPSNavigation } from '../routes';
import { setBeneficiario } from '../slice';
import type { BeneficiarioAPS } from '../types';
import { useCloseElsewhere } from '../useCloseElsewhere';
import { toConfigFailure } from '../useLoader';

const skeleton = (
  <View style={{ paddingHorizontal: 15 }}>
    <SectionsSkeleton header={{ height: 30 }} row={{ width: '100%', height: 70, borderRadius: 10 }} />
  </View>
);

/** Chooses the person for whom the programme is used. */
export function SelecaoBeneficiario() {
  const { loadingConfig, errorConfig, refetch } = useConfigAPS();
  const { exibeSelecaoBeneficiario } = useSelector(getParametros);
  const { tituloSelecaoBeneficiario } = useSelector(getTextos);
  const { getInfoFuncionalidade } = useFuncionalidade(EnumFuncionalidade.APS);
  const hasConfig = useSelector(hasConfigAPS);
  const error = !hasConfig && errorConfig ? toConfigFailure(errorConfig) : null;
  const titleOfError = error ? getInfoFuncionalidade()?.nome : undefined;
  return (
    <ScreenFrame
      header={<DinamicHeader title={exibeSelecaoBeneficiario ? tituloSelecaoBeneficiario : titleOfError} />}
      skeleton={skeleton}
      request={{ loading: Boolean(loadingConfig), error, fetchData: refetch }}
    >
      {exibeSelecaoBeneficiario ? <Picker /> : <OwnRecord />}
    </ScreenFrame>
  );
}

function Picker() {
  const dispatch = useDispatch();
  const navigation = useAPSNavigation();
  const closeElsewhere = useCloseElsewhere();
  const pick = ({ chaveUnica, integracao, numeroContrato }: BeneficiarioAPS) => {
    if (!navigation.isFocused() || !closeElsewhere()) return;
    dispatch(setBeneficiario({ chaveUnica, integracao, numeroContrato }));
    navigation.navigate('InformativoAdesao');
  };
  return <BeneficiarioAcessoFuncionalidade idFuncionalidade={EnumFuncionalidade.APS} callback={pick} />;
}

function OwnRecord() {
  const dispatch = useDispatch();
  const navigation = useAPSNavigation();
  const { show } = useAlert();
  const { own, loading } = useOwnRecord(EnumFuncionalidade.APS);

  const moveOn = useEffectEvent(() => {
    if (!own) return;
    const { chaveUnica, integracao, dadosDoContrato } = own;
    dispatch(setBeneficiario({ chaveUnica, integracao, numeroContrato: dadosDoContrato?.numeroContrato }));
    navigation.replace('InformativoAdesao');
  });
  const isFound = Boolean(own) && !loading;
  useEffect(() => {
    if (isFound) moveOn();
  }, [isFound]);

  // A tab is drawn before the member has seen it.
  const tell = useEffectEvent(() => {
    if (own) return;
    const leave = () => void (navigation.isFocused() && navigation.canGoBack() && navigation.goBack());
    show({ title: 'Erro', message: 'Nenhum beneficiario encontrado', buttons: [{ text: 'OK', onPress: leave }] });
  });
  useFocusEffect(useCallback(() => (loading ? undefined : tell()), [loading]));
  return loading ? skeleton : null;
}
