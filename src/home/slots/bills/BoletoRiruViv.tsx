import type { ListaDebitos } from '../../../billing';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { openList } from '../../../core/functionalities/openStack';
import { getContratos } from '../../../core/member/slice';
import { useSelector } from '../../../core/store';
import type { Talvez } from '../../../core/types';
import { CardCarousel } from '../../frame/CardCarousel';
import { SlotFrame } from '../../frame/SlotFrame';
import { useSlot } from '../../frame/useSlot';
import type { SlotProps } from '../../types';
import { CardBoletoRiruViv } from './CardBoletoRiruViv';
import { type BoletoSlot, pressingBills } from './pressingBills';

export function BoletoRiruViv({ config: { rotas, parametros, funcionalidadeVinculadaConfig } }: SlotProps) {
  const contratos = useSelector(getContratos);
  const order = parametros?.ordemPrioridade ?? '';
  const { exibicaoVencimento, exibicaoValor } = funcionalidadeVinculadaConfig?.parametros ?? {};
  const slot = useSlot({
    idFuncionalidade: EnumFuncionalidade.Boleto,
    // Without an order the load must fail: the empty box would say that there is nothing to pay.
    rota: order ? rotas?.lista : undefined,
    formatPayloadEntrada: (answer: Talvez<ListaDebitos>) => pressingBills(answer, contratos, order),
  });
  const renderCard = (item: BoletoSlot) => (
    <CardBoletoRiruViv item={item} exibicaoVencimento={exibicaoVencimento} exibicaoValor={exibicaoValor} />
  );
  return (
    <SlotFrame slot={slot} skeletonHeight={197} titulo={parametros?.titulo} onOpenList={() => openList('Boleto')}>
      {(bills) => bills.length > 0 && <CardCarousel items={bills} renderCard={renderCard} />}
    </SlotFrame>
  );
}
