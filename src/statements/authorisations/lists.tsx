import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { convertToDate, subMonthsFromToday } from '../../core/helpers/dates';
import { type StackScreenProps, useStackNavigation } from '../../core/navigation/routes';
import type { Ocorrencia } from '../../requests/types';
import { CardSolicitacao } from '../../ui/lists';
import { HistoricoExtrato } from '../merged/HistoricoExtrato';
import { ListaExtrato } from '../merged/ListaExtrato';
import { isOcorrencia } from '../merged/model';
import type { TipoExtrato } from '../merged/types';
import { CardAutorizacao } from './CardAutorizacao';
import type { AutorizacaoRoutes } from './routes';
import type { RegistroAutorizacao } from './types';
import { useConfigAutorizacao } from './useConfigAutorizacao';

const idFuncionalidade = EnumFuncionalidade.ExtratoAutorizacao;

function Row({ item }: { item: RegistroAutorizacao | Ocorrencia }) {
  const { navigate } = useStackNavigation<AutorizacaoRoutes>();
  const titulo = useConfigAutorizacao().textosFuncionalidade?.tituloTelaDetalhe;
  if (isOcorrencia(item)) {
    const params = { idOcorrencia: item.id_ocorrencia, idFuncionalidade, titulo };
    return <CardSolicitacao item={item} action={() => navigate('DetalheOcorrenciaExtratoAutorizacao', params)} />;
  }
  const { guia } = item;
  return (
    <CardAutorizacao
      title={guia?.descricaoTipoServico}
      numeroPedido={guia?.numeroPedido}
      protocolo={guia?.numeroProtocolo}
      beneficiario={item.nomeBeneficiario}
      solicitante={item.solicitante?.nomeSolicitante}
      situacao={item.situacao?.descricao}
      statusColor={item.situacao?.cor}
      dataSolicitacao={guia?.dataSolicitacao}
      dataAutorizacao={guia?.dataAutorizacao}
      dataValidade={guia?.dataValidade}
      quantidadeEventos={guia?.quantidadeEventos}
      callback={() => navigate('Detalhe_31', { idAutorizacao: guia?.idAutorizacao })}
    />
  );
}

const autorizacoes: TipoExtrato<RegistroAutorizacao> = {
  idFuncionalidade,
  names: {
    rota: 'listaExtratos',
    meses: 'periodoBuscaMeses',
    permiteNovo: 'permiteNovaSolicitacao',
    labelBotaoNovo: 'labelBotaoNovoSolicitacao',
  },
  labelNovo: 'Nova Solicitação',
  handleDataFiltro: (meses) => ({ dataInicial: subMonthsFromToday(meses), dataFinal: subMonthsFromToday(0) }),
  idOf: ({ guia }) => guia?.idAutorizacao,
  dateOf: ({ guia }) => convertToDate(guia?.dataSolicitacao),
  subjectOf: ({ guia }) => guia?.descricaoTipoServico,
  historico: (lista, origem) => ({ screen: 'HistoricoExtratoAutorizacao', payload: { lista, ...origem } }),
  Row,
};

const useNome = () => useFuncionalidade(idFuncionalidade).getInfoFuncionalidade()?.nome;

export function ListaExtratoAutorizacao() {
  const nome = useNome();
  return <ListaExtrato tipo={autorizacoes} title={nome} headerTitle={nome} />;
}

export function HistoricoExtratoAutorizacao({
  route,
}: StackScreenProps<AutorizacaoRoutes, 'HistoricoExtratoAutorizacao'>) {
  const title = ['Histórico', useNome()].filter(Boolean).join(' - ');
  return <HistoricoExtrato tipo={autorizacoes} title={title} {...route.params} />;
}
