import { EmptyUsage, ServiceCard, visualizarNomeBeneficiario } from '../../billing';
import { formatDefaultValue } from '../../core/helpers/values';
import { useStackNavigation } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { FooterList, SectionListBase } from '../../ui/lists';
import { getValorRegistro } from './extrato';
import { HeaderList } from './HeaderList';
import type { UtilizacaoRoutes } from './routes';
import { SectionHeader } from './SectionHeader';
import { getTipoAgrupamentoRegistros, getVisualizarValorPorItem } from './selectors';
import type { Extrato, RegistroUtilizacao } from './types';

const keyOf = ({ numeroGuia, codigoProcedimento }: RegistroUtilizacao, index: number) =>
  [numeroGuia, codigoProcedimento, index].join('_');

/** Mounted anew at each load, so it starts at its top and with the alert open. */
export function UsageList({ extrato }: { extrato: Extrato }) {
  const navigation = useStackNavigation<UtilizacaoRoutes>();
  const exibeValor = useSelector(getVisualizarValorPorItem);
  const exibeBeneficiario = visualizarNomeBeneficiario(useSelector(getTipoAgrupamentoRegistros));

  return (
    <SectionListBase
      sections={extrato.sections ?? []}
      stickySectionHeadersEnabled
      showsVerticalScrollIndicator={false}
      keyExtractor={keyOf}
      renderSectionHeader={({ section }) => <SectionHeader section={section} />}
      renderItem={({ item }) => (
        <ServiceCard
          item={item}
          valor={exibeValor ? formatDefaultValue(getValorRegistro(item)) : undefined}
          exibeBeneficiario={exibeBeneficiario}
          iconSize={18}
          onPress={() => navigation.navigate('DetalheExtrato', item)}
        />
      )}
      ListHeaderComponent={<HeaderList extrato={extrato} />}
      ListEmptyComponent={<EmptyUsage />}
      ListFooterComponent={<FooterList />}
    />
  );
}
