import { getTextoVinculoContrato, getVisualizaContratosVaziosAplicacao } from '../../core/config/selectors';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useFetchData } from '../../core/hooks';
import { getContratos } from '../../core/member/slice';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { ScreenFrame } from '../../ui/frame';
import { useScrolledHeader } from '../../ui/header';
import { useRefresh } from '../../ui/hooks';
import { isEmptySectionList, mapSectionListByContrato, type SectionByContrato } from '../../ui/lists';
import { ListByContrato, ListByContratoSkeleton } from '../../ui/records';
import { CardItemLista } from './CardItemLista';
import type { BoletoRoutes } from './routes';
import type { Debito, ListaDebitos } from './types';
import { useConfigBoleto } from './useConfigBoleto';

const getHeaderOptions = (lista: SectionByContrato<Debito>[]) =>
  isEmptySectionList(lista)
    ? []
    : [{ icone: 'Dash_historico', label: 'Histórico', screen: 'HistoricoBoleto', payload: { lista } }];

export function ListaBoleto({ navigation }: StackScreenProps<BoletoRoutes, 'ListaBoleto'>) {
  const config = useConfigBoleto({ fetchOnOpen: true, clearOnClose: true });
  const { parametrosFuncionalidade: parametros, textosFuncionalidade: textos } = config;
  const contratos = useSelector(getContratos);
  const exibeVazios = useSelector(getVisualizaContratosVaziosAplicacao);
  const textoVinculo = useSelector(getTextoVinculoContrato);
  const title = useFuncionalidade(EnumFuncionalidade.Boleto).getInfoFuncionalidade()?.nome;

  const request = useFetchData({
    ...config.route('lista'),
    formatPayloadEntrada: (answer: Talvez<ListaDebitos>) =>
      mapSectionListByContrato<'debitos', Debito>(contratos, answer?.contratos, 'debitos', exibeVazios),
  });
  const scrolled = useScrolledHeader(title);
  const { refreshControl } = useRefresh(request.refresh);

  return (
    <ScreenFrame config={config} request={request} scrolled={scrolled} skeleton={<ListByContratoSkeleton />}>
      {(lista) => (
        <ListByContrato
          title={title}
          headerOptions={getHeaderOptions(lista)}
          sections={lista}
          quantidade={parametros?.quantidadeItensLista}
          keyExtractor={({ idTitulo }, index) => `${idTitulo}-${index}`}
          renderItem={({ item }) => (
            <CardItemLista
              item={item}
              exibicaoVencimento={parametros?.exibicaoVencimento}
              exibicaoValor={parametros?.exibicaoValor}
            />
          )}
          emptySectionMessage={`Não há solicitações recentes para este ${textoVinculo}.`}
          empty={{ titulo: textos?.tituloVazio, mensagem: textos?.textoVazio }}
          onHistorico={({ contrato }) => navigation.navigate('HistoricoBoleto', { lista, contrato })}
          scrolled={scrolled}
          refreshControl={refreshControl}
        />
      )}
    </ScreenFrame>
  );
}
