import { useEffect, useState } from 'react';
import { ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { getBeneficiarios, getChaveUnica } from '../../core/member/slice';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useDispatch, useSelector } from '../../core/store';
import { useScrolledHeader } from '../../ui/header';
import { HeaderList, type OpcaoSolicitacao } from '../../ui/lists';
import { FormPage, FormTitle, SelectionRow, TextField } from '../search/fields';
import { useConfigMedicamento, usePlanGroups } from './api';
import { findOnlyPlan } from './plans';
import type { MedicamentoRoutes } from './routes';
import { getPlano } from './selectors';
import { FormSkeleton } from './skeletons';
import { addHistoricoBusca, setPlano } from './slice';

const shortcuts: OpcaoSolicitacao[] = [
  { icone: 'Dash_historico', label: 'Histórico buscas', screen: 'ListaHistoricoBusca' },
];

export function BuscaMedicamento({ navigation }: StackScreenProps<MedicamentoRoutes, 'BuscaMedicamento'>) {
  const dispatch = useDispatch();
  const config = useConfigMedicamento();
  const { parametrosFuncionalidade: parametros, textosFuncionalidade: textos } = config;
  const { getInfoFuncionalidade } = useFuncionalidade(EnumFuncionalidade.Medicamento);
  const scrolled = useScrolledHeader(getInfoFuncionalidade()?.nome);
  const request = usePlanGroups();
  const plano = useSelector(getPlano);
  const beneficiarios = useSelector(getBeneficiarios);
  const [principioAtivo, setPrincipioAtivo] = useState('');
  // The session may end while this screen is open. The plans loaded for one member must not be chosen for the next.
  const member = useSelector(getChaveUnica);
  const [askedBy] = useState(member);
  const offered = member === askedBy ? request.data : null;

  useEffect(() => {
    const only = !plano && findOnlyPlan(offered, beneficiarios);
    if (only) dispatch(setPlano(only));
  }, [dispatch, plano, beneficiarios, offered]);

  const search = () => {
    if (!plano || !navigation.isFocused()) return;
    dispatch(addHistoricoBusca({ plano, principioAtivo, quantidadeItensLista: parametros?.quantidadeItensHistorico }));
    navigation.navigate('ListaMedicamentos', { idPlano: plano.idPlano, principioAtivo });
  };

  // The plans are only loaded to choose one automatically, so neither a failure nor a renewal is shown.
  return (
    <ScreenFrame
      config={config}
      request={{ ...request, error: null, isRenewing: false }}
      scrolled={scrolled}
      skeleton={<FormSkeleton />}
    >
      <FormPage buttonLabel={textos?.textoBotaoBuscaMedicamento ?? 'BUSCAR'} disabled={!plano} onSearch={search}>
        <HeaderList nomeFuncionalidade={parametros?.dashboard?.nome} headerOptions={shortcuts} />
        <FormTitle title="Nova busca:" />
        <SelectionRow
          label="Plano"
          value={plano?.titulo}
          placeholder="Selecionar"
          onPress={() => navigation.navigate('ListaPlanos')}
        />
        <TextField value={principioAtivo} placeholder="Princípio ativo" onChange={setPrincipioAtivo} />
      </FormPage>
    </ScreenFrame>
  );
}
