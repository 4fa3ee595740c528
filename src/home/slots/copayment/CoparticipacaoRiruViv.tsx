import type { RespostaCoparticipacao } from '../../../billing';
import { EnumTipoAgrupamentoExtrato } from '../../../billing/copayment/model/grouping';
import { buildPayloadRiruViv } from '../../../billing/copayment/model/shares';
import { formatTitleMesAno, getPreviousMonth } from '../../../billing/copayment/month/periods';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { openList } from '../../../core/functionalities/openStack';
import type { Talvez } from '../../../core/types';
import { SlotFrame } from '../../frame/SlotFrame';
import { useSlot } from '../../frame/useSlot';
import type { SlotProps } from '../../types';
import { CardCoparticipacaoRiruViv } from './CardCoparticipacaoRiruViv';

const MAX_ROWS = 3;

function toCard(answer: Talvez<RespostaCoparticipacao>) {
  if (!answer) return undefined;
  const { extrato, versaoConfiguracaoIntegracao: versao } = answer;
  return {
    extrato: buildPayloadRiruViv(extrato, EnumTipoAgrupamentoExtrato.tipoServico, MAX_ROWS, versao),
    title: formatTitleMesAno(answer.dataInicioPeriodoApuracao),
    versaoConfiguracaoIntegracao: versao,
  };
}

export function CoparticipacaoRiruViv({ config: { rotas, parametros } }: SlotProps) {
  const slot = useSlot({
    idFuncionalidade: EnumFuncionalidade.Coparticipacao,
    rota: rotas?.lista,
    payload: getPreviousMonth(),
    formatPayloadEntrada: toCard,
  });
  return (
    <SlotFrame
      slot={slot}
      skeletonHeight={269}
      titulo={parametros?.titulo}
      onOpenList={() => openList('Coparticipacao')}
    >
      {(card) => card.extrato.data && <CardCoparticipacaoRiruViv {...card} />}
    </SlotFrame>
  );
}
