import { getTextoVinculoContrato } from '../../core/config/selectors';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { ScreenFrame } from '../../ui/frame';
import { useScrolledHeader } from '../../ui/header';
import { useRefresh } from '../../ui/hooks';
import { isEmptySectionList } from '../../ui/lists';
import { ListByContrato, ListByContratoSkeleton } from '../../ui/records';
import { CardItemLista } from './CardItemLista';
import type { BoletoRoutes } from './routes';
import { useBoletos } from './useBoletos';
import { useConfigBoleto } from './useConfigBoleto';

const getHeaderOptions = (payload: BoletoRoutes['HistoricoBoleto']) =>
  isEmptySectionList(payload.lista)
    ? []
    : [{ icone: 'Dash_historico', label: 'Histórico', screen: 'HistoricoBoleto', payload }];

export function ListaBoleto({ navigation }: StackScreenProps<BoletoRoutes, 'ListaBoleto'>) {
  const config = useConfigBoleto({ fetchOnOpen: true, clearOnClose: true });
  const { parametrosFuncionalidade: parametros, textosFuncionalidade: textos } = config;
  const textoVinculo = useSelector(getTextoVinculoContrato);
  const title = useFuncionalidade(EnumFuncionalidade.Boleto).getInfoFuncionalidade()?.nome;

  const request = useBoletos();
  const { isStale, reason } = request;
  const scrolled = useScrolledHeader(title);
  const { refreshControl } = useRefresh(request.refresh);

  return (
    <ScreenFrame config={config} request={request} scrolled={scrolled} skeleton={<ListByContratoSkeleton />}>
      {(lista) => (
        <ListByContrato
          title={title}
          headerOptions={getHeaderOptions({ lista, isStale })}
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
          empty={reason ? { mensagem: reason } : { titulo: textos?.tituloVazio, mensagem: textos?.textoVazio }}
          onHistorico={({ contrato }) => navigation.navigate('HistoricoBoleto', { lista, isStale, contrato })}
          scrolled={scrolled}
          refreshControl={refreshControl}
        />
      )}
    </ScreenFrame>
  );
}
