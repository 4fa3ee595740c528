import { formatDefaultDate } from '../../core/helpers/dates';
import type { Talvez } from '../../core/types';
import { CardStatusContainer } from '../../ui/lists';
import { CardCell, CardLine, CardRow, CardTitle } from '../merged/cardParts';

interface CardAutorizacaoProps {
  statusColor?: string;
  backgroundColor?: string;
  title?: string;
  tipoTratamento?: Talvez<string>;
  numeroPedido?: Talvez<string>;
  protocolo?: Talvez<string>;
  situacao?: string;
  dataSolicitacao?: Talvez<string>;
  dataAutorizacao?: Talvez<string>;
  dataValidade?: Talvez<string>;
  beneficiario?: string;
  quantidadeEventos?: number;
  solicitante?: string;
  callback?: () => void;
}

const dateText = (data: Talvez<string>) => formatDefaultDate(data) || '-';

export function CardAutorizacao({ statusColor, backgroundColor, callback, ...card }: CardAutorizacaoProps) {
  return (
    <CardStatusContainer statusColor={statusColor} backgroundColor={backgroundColor} callback={callback}>
      <CardTitle>{card.title}</CardTitle>
      <CardLine value={card.tipoTratamento} />
      <CardLine prefix="Nº da guia: " value={card.numeroPedido} />
      <CardLine prefix="Protocolo: " value={card.protocolo} />
      <CardRow>
        <CardCell label="Situação" font="SemiBold" color={statusColor}>
          {card.situacao}
        </CardCell>
      </CardRow>
      <CardRow>
        <CardCell label="Data Solic.">{dateText(card.dataSolicitacao)}</CardCell>
        <CardCell label="Data Autoriz.">{dateText(card.dataAutorizacao)}</CardCell>
        <CardCell label="Data Validade" narrow>
          {dateText(card.dataValidade)}
        </CardCell>
      </CardRow>
      {Boolean(card.beneficiario) && (
        <CardRow>
          <CardCell label="Beneficiário">{card.beneficiario}</CardCell>
          <CardCell label="Quant. itens" font="SemiBold" narrow>
            {card.quantidadeEventos}
          </CardCell>
        </CardRow>
      )}
      {Boolean(card.solicitante) && (
        <CardRow>
          <CardCell label="Solicitante">{card.solicitante}</CardCell>
        </CardRow>
      )}
    </CardStatusContainer>
  );
}
