import { getConfigMeusProtocolos } from '../../core/config/access';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { openList, openStack } from '../../core/functionalities/openStack';
import { asList, toNumber } from '../../core/helpers/values';
import { useSelector } from '../../core/store';
import type { Numerico, Talvez } from '../../core/types';
import type { ListaOcorrencias, Ocorrencia } from '../../requests';
import { orderDesc } from '../../ui/filters/ordering';
import { CardSolicitacao } from '../../ui/lists/CardSolicitacao';
import { SlotFrame } from '../frame/SlotFrame';
import { useSlot } from '../frame/useSlot';
import type { SlotProps } from '../types';

/** The most recently updated requests, whatever their contract. */
export function mapOcorrencias(contratos: ListaOcorrencias['contratos'], quantidade?: Numerico): Ocorrencia[] {
  const all = asList(contratos).flatMap(({ ocorrencias }) => asList(ocorrencias));
  return orderDesc(all, 'data_atualizacao', 'Number').slice(0, toNumber(quantidade, 3));
}

const openDetail = ({ id_ocorrencia, id_funcionalidade }: Ocorrencia) =>
  openStack('MeusProtocolos', {
    screen: 'Detalhe_49',
    params: {
      idOcorrencia: id_ocorrencia,
      idFuncionalidade: id_funcionalidade ?? EnumFuncionalidade.MeusProtocolos,
      titulo: 'Detalhe da solicitação',
    },
  });

export function SolicitacaoRiruViv({ config: { rotas, parametros } }: SlotProps) {
  const slot = useSlot({
    idFuncionalidade: EnumFuncionalidade.MeusProtocolos,
    rota: rotas?.lista,
    formatPayloadEntrada: (answer: Talvez<ListaOcorrencias>) =>
      mapOcorrencias(answer?.contratos, parametros?.quantidadeItensLista),
  });
  const hasList = Boolean(useSelector(getConfigMeusProtocolos)?.rotas?.lista);
  return (
    <SlotFrame
      slot={slot}
      skeletonHeight={211}
      titulo={parametros?.titulo}
      onOpenList={hasList ? () => openList('MeusProtocolos') : undefined}
    >
      {(protocolos) => protocolos.length > 0 && <ListaProtocolosRiruViv protocolos={protocolos} />}
    </SlotFrame>
  );
}

function ListaProtocolosRiruViv({ protocolos }: { protocolos: Ocorrencia[] }) {
  return protocolos.map((item) => <CardSolicitacao key={item.id_ocorrencia} item={item} action={openDetail} />);
}
