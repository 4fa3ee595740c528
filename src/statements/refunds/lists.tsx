import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { addMonthsFromToday, subMonthsFromToday } from '../../core/helpers/dates';
import { type StackScreenProps, useStackNavigation } from '../../core/navigation/routes';
import type { Ocorrencia } from '../../requests/types';
import { CardSolicitacao } from '../../ui/lists';
import { HistoricoExtrato } from '../merged/HistoricoExtrato';
import { ListaExtrato } from '../merged/ListaExtrato';
import { isOcorrencia } from '../merged/model';
import type { TipoExtrato } from '../merged/types';
import { ReembolsoCard } from './ReembolsoCard';
import type { ReembolsoRoutes } from './routes';
import type { RegistroReembolso } from './types';

const idFuncionalidade = EnumFuncionalidade.Reembolso;
const titulo = 'Reembolso solicitado';

function Row({ item }: { item: RegistroReembolso | Ocorrencia }) {
  const { navigate } = useStackNavigation<ReembolsoRoutes>();
  if (isOcorrencia(item)) {
    const params = { idOcorrencia: item.id_ocorrencia, idFuncionalidade, titulo };
    return <CardSolicitacao item={item} action={() => navigate('DetalheOcorrenciaReembolso', params)} />;
  }
  const { idReembolso, numeroGuiaReembolso } = item;
  return (
    <ReembolsoCard
      title={item.descricaoTipoServico}
      protocolo={item.numeroProtocolo}
      beneficiario={item.nomeBeneficiario}
      situacao={item.situacao?.descricao}
      statusColor={item.situacao?.cor}
      data={item.dataSolicitacao}
      valorSolicitado={item.valorSolicitado}
      valorLiberado={item.valorReembolsado}
      callback={() => navigate('Detalhe_10', { idReembolso, numeroGuiaReembolso })}
    />
  );
}

const reembolsos: TipoExtrato<RegistroReembolso> = {
  idFuncionalidade,
  names: {
    rota: 'lista',
    meses: 'rangeDataListaReembolso',
    permiteNovo: 'permiteNovoReembolso',
    labelBotaoNovo: 'labelBotaoNovoReembolso',
  },
  labelNovo: 'Novo Reembolso',
  handleDataFiltro: (meses) => ({ dataInicial: subMonthsFromToday(meses), dataFinal: addMonthsFromToday(meses) }),
  idOf: ({ idReembolso }) => idReembolso,
  dateOf: ({ dataSolicitacao }) => dataSolicitacao,
  subjectOf: ({ descricaoTipoServico }) => descricaoTipoServico,
  historico: (listaReembolso, origem) => ({ screen: 'HistoricoReembolso', payload: { listaReembolso, ...origem } }),
  Row,
};

export const ListaReembolso = () => <ListaExtrato tipo={reembolsos} title="Extrato de reembolso" />;

export const Historico = ({ route: { params } }: StackScreenProps<ReembolsoRoutes, 'HistoricoReembolso'>) => (
  <HistoricoExtrato tipo={reembolsos} title={titulo} {...params} lista={params.listaReembolso} />
);
