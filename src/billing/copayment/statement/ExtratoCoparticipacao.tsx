import type { StackScreenProps } from '../../../core/navigation/routes';
import { useSelector } from '../../../core/store';
import { ScreenFrame } from '../../../ui/frame';
import { useScrolledHeader } from '../../../ui/header';
import { FooterList, SectionListBase } from '../../../ui/lists';
import { formatValorColuna, somaValorCoparticipacao } from '../model/amounts';
import { visualizarNomeBeneficiario } from '../model/grouping';
import { formatTitleMesAno } from '../month/periods';
import type { CoparticipacaoRoutes } from '../routes';
import { getTipoAgrupamentoRegistros } from '../selectors';
import { EmptyUsage } from './EmptyUsage';
import { HeaderList } from './HeaderList';
import { SectionHeader } from './SectionHeader';
import { ServiceCard } from './ServiceCard';

type Props = StackScreenProps<CoparticipacaoRoutes, 'ExtratoCoparticipacao'>;

/** The month's services in one contract, of everybody or of one beneficiary. */
export function ExtratoCoparticipacao({ navigation, route: { params: extrato } }: Props) {
  const { header, listaExtrato, versaoConfiguracaoIntegracao: versao } = extrato;
  const exibeBeneficiario = visualizarNomeBeneficiario(useSelector(getTipoAgrupamentoRegistros));
  const { mes, ano } = formatTitleMesAno(header.dataInicioPeriodoApuracao);
  const mesAno = [mes, ano].filter(Boolean).join(' - ');
  const scrolled = useScrolledHeader(header.descricaoContrato ?? '', { subtitle: mesAno, threshold: 70 });

  return (
    <ScreenFrame scrolled={scrolled}>
      <SectionListBase
        {...scrolled.scrolling}
        sections={listaExtrato}
        stickySectionHeadersEnabled
        showsVerticalScrollIndicator={false}
        keyExtractor={({ numeroGuia }, index) => `${numeroGuia}-${index}`}
        renderSectionHeader={({ section }) => <SectionHeader section={section} />}
        renderItem={({ item }) => (
          <ServiceCard
            item={item}
            valor={formatValorColuna(somaValorCoparticipacao([item], versao), versao)}
            exibeBeneficiario={exibeBeneficiario}
            onPress={() => navigation.navigate('DetalheExtratoCoparticipacao', item)}
          />
        )}
        ListHeaderComponent={<HeaderList extrato={extrato} mesAno={mesAno} />}
        ListEmptyComponent={<EmptyUsage />}
        ListFooterComponent={<FooterList marginBottom={40} />}
      />
    </ScreenFrame>
  );
}
