import type { StackScreenProps } from '../../../core/navigation/routes';
import { useSelector } from '../../../core/store';
import { ScreenFrame } from '../../../ui/frame';
import { DinamicHeader } from '../../../ui/header';
import { isEmCentavos } from '../model/amounts';
import type { CoparticipacaoRoutes } from '../routes';
import { getVisualizarValorPorItem } from '../selectors';
import type { RegistroCoparticipacao } from '../types';
import { type Campo, camposServico, EnumTipoDados, formatByType } from './fields';
import { LabelValueList } from './LabelValueList';

const campos: Campo<RegistroCoparticipacao>[] = [
  { label: 'Contrato', key: 'idContrato' },
  { label: 'Nome do contrato', key: 'descricaoContrato' },
  ...camposServico,
];

const valoresUnitarios: Campo<RegistroCoparticipacao>[] = [
  { label: 'Valor do serviço', key: 'valorServico', tipo: EnumTipoDados.valor },
  { label: 'Valor da coparticipação', key: 'valorCoparticipacao', tipo: EnumTipoDados.valor },
];

const valoresTotais: Campo<RegistroCoparticipacao>[] = [
  { label: 'Valor total do serviço', key: 'valorTotalServico', tipo: EnumTipoDados.valor },
  { label: 'Valor total da coparticipação', key: 'valorTotalCoparticipacao', tipo: EnumTipoDados.valor },
];

type Props = StackScreenProps<CoparticipacaoRoutes, 'DetalheExtratoCoparticipacao'>;

export function DetalheExtratoCoparticipacao({ route: { params: registro } }: Props) {
  const exibeValorServico = useSelector(getVisualizarValorPorItem);
  const versao = registro.versaoConfiguracaoIntegracao;
  const rows = [...campos, ...(isEmCentavos(versao) ? valoresTotais : valoresUnitarios)]
    .filter(({ key }) => exibeValorServico || key !== 'valorServico')
    .map(({ label, key, tipo }) => ({ label, value: formatByType(tipo, registro[key], versao) }));

  return (
    <ScreenFrame header={<DinamicHeader showLine title="Detalhes do serviço" />}>
      <LabelValueList rows={rows} />
    </ScreenFrame>
  );
}
