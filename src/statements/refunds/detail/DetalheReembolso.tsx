import { useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DinamicHeader, ScreenFrame, Tab } from '../../../components';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { useConfig } from '../../../core/hooks';
import { getBeneficiarios } from '../../../core/member/slice';
import type { StackScreenProps } from '../../../core/navigation/routes';
import { useSelector } from '../../../core/store';
import { formatBenefiarioDetalheSolicitacao } from '../../../requests';
import { UpperPart } from '../../../ui/layout';
import { getColors, useStyles } from '../../../ui/theme';
import { DetailSkeleton } from '../../detail/parts';
import { ReembolsoCard } from '../ReembolsoCard';
import type { ReembolsoRoutes } from '../routes';
import type { DadosReembolso } from '../types';
import { DespesasReembolso } from './DespesasReembolso';
import { InformacoesReembolso } from './InformacoesReembolso';
import { useReembolso } from './useReembolso';

export function DetalheReembolso({ route: { params } }: StackScreenProps<ReembolsoRoutes, 'Detalhe_10'>) {
  const { config, request } = useReembolso(params);
  const shown = request.loading || request.error ? null : request.data;
  const title = shown ? `Reembolso ${shown.situacao?.descricao ?? ''}`.trimEnd() : '';

  return (
    <ScreenFrame
      config={config}
      request={request}
      header={<DinamicHeader title={title} showLine={Boolean(shown)} />}
      skeleton={<DetailSkeleton />}
    >
      {(detalhe) => <Content detalhe={detalhe} />}
    </ScreenFrame>
  );
}

function Content({ detalhe }: { detalhe: DadosReembolso }) {
  const styles = useStyles(getStyles);
  const textos = useConfig(EnumFuncionalidade.Reembolso).textosFuncionalidade;
  const beneficiarios = useSelector(getBeneficiarios);
  const { chaveUnica, numeroContrato = '' } = detalhe;
  const beneficiario = useMemo(
    () => (chaveUnica ? formatBenefiarioDetalheSolicitacao(chaveUnica, beneficiarios, numeroContrato) : null),
    [chaveUnica, beneficiarios, numeroContrato],
  );
  const tabs = [
    { id: 1, name: textos?.tituloTabInformacoes || 'Informações' },
    { id: 2, name: textos?.tituloTabDespesas || 'Despesas' },
  ];

  return (
    <>
      <UpperPart style={styles.summary}>
        <ReembolsoCard
          title={detalhe.descricaoTipoServico}
          fontSizeTitle={18}
          backgroundColor={getColors().cinzaF6}
          situacao={detalhe.situacao?.descricao}
          statusColor={detalhe.situacao?.cor}
          data={detalhe.dataSolicitacao}
          dataPrevisaoPagamento={detalhe.dataPrevisaoPagamento}
          valorSolicitado={detalhe.valorTotalSolicitado}
          valorLiberado={detalhe.valorTotalReembolsado}
        />
      </UpperPart>
      <Tab tabs={tabs}>
        <Tab.Panel id={1}>
          <ScrollView tabIndex={0} contentContainerStyle={styles.panel}>
            <InformacoesReembolso detalheReembolso={detalhe} beneficiario={beneficiario} />
          </ScrollView>
        </Tab.Panel>
        <Tab.Panel id={2}>
          <ScrollView tabIndex={0} contentContainerStyle={styles.panel}>
            <DespesasReembolso detalheReembolso={detalhe} tituloDespesas={textos?.tituloDespesas} />
          </ScrollView>
        </Tab.Panel>
      </Tab>
    </>
  );
}

const getStyles = () =>
  StyleSheet.create({
    summary: { paddingHorizontal: 15, paddingTop: 15 },
    panel: { padding: 15, paddingBottom: 30 },
  });
