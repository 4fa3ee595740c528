import { type Campo, camposServico, EnumTipoDados, formatByType, LabelValueList } from '../../billing';
import { DinamicHeader, ScreenFrame } from '../../components';
import { findContractByID } from '../../core/member/lookups';
import { getContratos } from '../../core/member/slice';
import type { StackScreenProps } from '../../core/navigation/routes';
import { type RootState, useSelector } from '../../core/store';
import type { UtilizacaoRoutes } from './routes';
import { getVisualizarValorPorItem } from './selectors';
import type { RegistroUtilizacao } from './types';

const campos: Campo<RegistroUtilizacao>[] = [
  { label: 'Número Contrato', key: 'idContrato' },
  ...camposServico,
  { label: 'Valor do serviço', key: 'valorServico', tipo: EnumTipoDados.valor },
];

const getContratoNome = (state: RootState, idContrato: RegistroUtilizacao['idContrato']) =>
  findContractByID(getContratos(state), idContrato)?.descricaoContrato;

export function DetalheExtrato({ route: { params: registro } }: StackScreenProps<UtilizacaoRoutes, 'DetalheExtrato'>) {
  const exibeValor = useSelector(getVisualizarValorPorItem);
  const contrato = useSelector((state) => getContratoNome(state, registro.idContrato));
  const rows = campos
    .filter(({ key }) => exibeValor || key !== 'valorServico')
    .map(({ label, key, tipo }) => ({ label, value: formatByType(tipo, registro[key]) }));

  return (
    <ScreenFrame header={<DinamicHeader showLine title="Detalhe do serviço" />}>
      <LabelValueList rows={[{ label: 'Nome Contrato', value: contrato ?? '' }, ...rows]} />
    </ScreenFrame>
  );
}
