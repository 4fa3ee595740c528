import { formatValorMonetario } from '../../billing';
import { EnumDateFormat, formatDefaultDate } from '../../core/helpers/dates';
import { toNumber } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import { CardStatusContainer } from '../../ui/lists';
import { CardCell, CardLine, CardRow, CardTitle } from '../merged/cardParts';

interface ReembolsoCardProps {
  statusColor?: string;
  fontSizeTitle?: number;
  backgroundColor?: string;
  title?: string;
  protocolo?: Talvez<string>;
  beneficiario?: string;
  situacao?: string;
  data?: Talvez<string>;
  valorSolicitado?: number;
  valorLiberado?: number;
  dataPrevisaoPagamento?: Talvez<string>;
  callback?: () => void;
}

export function ReembolsoCard({ statusColor, backgroundColor, callback, ...card }: ReembolsoCardProps) {
  return (
    <CardStatusContainer statusColor={statusColor} backgroundColor={backgroundColor} callback={callback}>
      <CardTitle fontSize={card.fontSizeTitle}>{card.title}</CardTitle>
      <CardLine prefix="Protocolo: " value={card.protocolo} />
      <CardLine prefix="Beneficiário: " value={card.beneficiario} />
      <CardRow>
        <CardCell label="Situação" font="SemiBold" color={statusColor}>
          {card.situacao}
        </CardCell>
        <CardCell label="Data Solic." narrow>
          {formatDefaultDate(card.data, EnumDateFormat.dateTime)}
        </CardCell>
      </CardRow>
      <CardRow>
        <CardCell label="Valor solic.">{formatValorMonetario(card.valorSolicitado)}</CardCell>
        {toNumber(card.valorLiberado, 0) > 0 && (
          <CardCell label="Valor Liberado" font="SemiBold" color={statusColor} narrow>
            {formatValorMonetario(card.valorLiberado)}
          </CardCell>
        )}
      </CardRow>
      {Boolean(card.dataPrevisaoPagamento) && (
        <CardRow>
          <CardCell label="Data Prev. Pagamento.">{formatDefaultDate(card.dataPrevisaoPagamento)}</CardCell>
        </CardRow>
      )}
    </CardStatusContainer>
  );
}
