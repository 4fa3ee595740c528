import { EnumTipoDados, formatByType, LabelValueList } from '../../billing';
import { DinamicHeader, ScreenFrame } from '../../components';
import { findValueIntoObject } from '../../core/helpers/values';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useConfigPagamento } from './hooks';
import type { PagamentoRoutes } from './routes';

const campos: { label: string; path: string; tipo?: number }[] = [
  { label: 'Número da guia', path: 'numeroGuia' },
  { label: 'Número da autorização', path: 'numeroAutorizacao' },
  { label: 'Protocolo', path: 'numeroProtocolo' },
  { label: 'Código do procedimento', path: 'procedimento.codigo' },
  { label: 'Tipo de procedimento', path: 'procedimento.descricao' },
  { label: 'Tipo de serviço', path: 'servico.descricao' },
  { label: 'Data de execução', path: 'servico.data', tipo: EnumTipoDados.data },
  { label: 'Quantidade do serviço', path: 'servico.quantidade', tipo: EnumTipoDados.quantidade },
  { label: 'Valor do serviço', path: 'servico.valor', tipo: EnumTipoDados.valor },
  { label: 'Nome do paciente', path: 'beneficiario.nome' },
  { label: 'Matricula', path: 'beneficiario.matricula' },
  { label: 'Plano', path: 'plano' },
  { label: 'Tipo de contrato', path: 'tipoContrato' },
  { label: 'Quantidade CH', path: 'quantidadeCh', tipo: EnumTipoDados.quantidade },
  { label: 'Valor CH', path: 'valorCh', tipo: EnumTipoDados.valor },
  { label: 'Valor da coparticipação no ato', path: 'coparticipacaoNoAto', tipo: EnumTipoDados.valor },
  { label: 'Regime de atendimento', path: 'regimeAtendimento' },
  { label: 'Local de execução', path: 'localExecucao' },
  { label: 'Não conformidade', path: 'naoConformidade' },
];

/** The fields of one attendance that hold something. */
export function DetalheProducaoPagamento({ route }: StackScreenProps<PagamentoRoutes, 'DetalheProducaoPagamento'>) {
  const title = useConfigPagamento().textosFuncionalidade?.tituloTelaDetalheProducaoPagamento;
  const rows = campos.flatMap(({ label, path, tipo }) => {
    const valor = findValueIntoObject<string | number>(route.params.detalheProducao, path);
    return valor ? { label, value: formatByType(tipo, valor) } : [];
  });

  return (
    <ScreenFrame header={<DinamicHeader showLine title={title} />}>
      <LabelValueList rows={rows} valueWidth="66%" bottomSpace={25} />
    </ScreenFrame>
  );
}
