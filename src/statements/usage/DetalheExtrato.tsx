import { EnumTipoDados, formatByType, LabelValueList } from '../../billing';
import { DinamicHeader, ScreenFrame } from '../../components';
import { findContractByID } from '../../core/member/lookups';
import { getContratos } from '../../core/member/slice';
import type { StackScreenProps } from '../../core/navigation/routes';
import { type RootState, useSelector } from '../../core/store';
import type { UtilizacaoRoutes } from './routes';
import { getVisualizarValorPorItem } from './selectors';
import type { RegistroUtilizacao } from './types';

const campos: { label: string; key: keyof RegistroUtilizacao; tipo?: number }[] = [
  { label: 'Número Contrato', key: 'idContrato' },
  { label: 'Número da guia', key: 'numeroGuia' },
  { label: 'Tipo de serviço', key: 'descricaoTipoServico' },
  { label: 'Descrição do procedimento', key: 'descricaoProcedimento' },
  { label: 'Código do procedimento', key: 'codigoProcedimento' },
  { label: 'Prestador', key: 'nomeExecutante' },
  { label: 'Local', key: 'localAtendimento' },
  { label: 'Data', key: 'dataAtendimento', tipo: EnumTipoDados.data },
  { label: 'Beneficiário', key: 'nomeBeneficiario' },
  { label: 'Tipo de beneficiário', key: 'idTipoUsuario', tipo: EnumTipoDados.tipoBeneficiario },
  { label: 'Quantidade', key: 'quantidade', tipo: EnumTipoDados.quantidade },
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
