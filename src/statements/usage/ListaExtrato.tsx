import { View } from 'react-native';
import { MonthBand } from '../../billing';
import { DinamicHeader, Frame, LoadingOpacity } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { toNumber } from '../../core/helpers/values';
import { useConfig } from '../../core/hooks';
import type { Numerico } from '../../core/types';
import { useAskForPeriod } from '../../ui/calendar/useAskForPeriod';
import { useFetchAndSharePdf } from '../../ui/documents/useSharePdf';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { Row } from '../../ui/layout/Row';
import { Screen } from '../../ui/layout/Screen';
import type { Extrato, Filtros, ParametrosUtilizacao } from './types';
import { UsageList } from './UsageList';
import { useExtrato } from './useExtrato';

const id = EnumFuncionalidade.ExtratoUtilizacao;

/** The services that the family used in a month or in a chosen period. */
export function ListaExtrato() {
  const config = useConfig<ParametrosUtilizacao>(id, { fetchOnOpen: true, clearOnClose: true });
  const title = useFuncionalidade(id).getInfoFuncionalidade()?.nome;
  const { extrato, filtros, reloading, request, setFiltrosCallback } = useExtrato(config);
  const pdf = useFetchAndSharePdf({ ...config.route('extratoPdf'), payload: extrato?.periodo });
  const { exibeExtratoPDF, maxMesesFuturo, maxMesesPassado } = config.parametrosFuncionalidade ?? {};
  const canShare = Boolean(exibeExtratoPDF && extrato?.sections?.length);

  return (
    <Screen>
      <DinamicHeader title={title} showShareButton={canShare} onPressShareButton={pdf.fetchAndShare} />
      {extrato && (
        <DateHeader
          extrato={extrato}
          filtros={filtros}
          callback={setFiltrosCallback}
          maxMesesFuturo={maxMesesFuturo}
          maxMesesPassado={maxMesesPassado}
          textoLoadingMeses={config.textosFuncionalidade?.textoLoadingCalendario}
        />
      )}
      <Frame config={config} request={request} skeleton={reloading ? null : <Skeleton />}>
        {(shown) => <UsageList extrato={shown} />}
      </Frame>
      <LoadingOpacity carregando={reloading || pdf.running} />
    </Screen>
  );
}

interface DateHeaderProps {
  extrato: Extrato;
  filtros?: Filtros;
  callback: (filtros: Filtros) => void;
  maxMesesFuturo?: Numerico;
  maxMesesPassado?: Numerico;
  textoLoadingMeses?: string;
}

/** Names the month that the operator answered for, or the period that the member picked. */
function DateHeader({ extrato, filtros, callback, ...picker }: DateHeaderProps) {
  const askForPeriod = useAskForPeriod();
  const params = {
    maxMesesFuturo: toNumber(picker.maxMesesFuturo, 0),
    maxMesesPassado: toNumber(picker.maxMesesPassado, 24),
    textoLoadingMeses: picker.textoLoadingMeses,
    dataInicial: null,
    dataFinal: null,
  };
  const openCalendar = () => askForPeriod(params, (periodo) => callback({ ...periodo, filtroPorPeriodo: true }));

  return (
    <MonthBand
      dia={extrato.dataInicioPeriodoApuracao}
      mesPedido={extrato.mesPedido}
      tituloHistorico="Histórico de utilização"
      callback={callback}
      periodoPersonalizado={filtros?.filtroPorPeriodo ? filtros : undefined}
      onSelecionarPeriodo={openCalendar}
    />
  );
}

const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer width="100%" height={56} borderRadius={10} />
    <Row>
      <BaseShimmer width={110} height={28} borderRadius={14} marginTop={18} marginRight={10} />
      <BaseShimmer width={110} height={28} borderRadius={14} marginTop={18} />
    </Row>
    <Lines />
    <Section />
    <Section />
  </SkeletonPage>
);

const Section = () => (
  <View>
    <BaseShimmer width="100%" height={42} borderRadius={10} marginTop={20} />
    <Lines />
    <Lines />
    <Lines />
  </View>
);

const Lines = () => (
  <View>
    <BaseShimmer width="70%" height={12} borderRadius={6} marginTop={20} />
    <BaseShimmer width="50%" height={10} borderRadius={5} marginTop={8} />
    <BaseShimmer width="35%" height={10} borderRadius={5} marginTop={8} />
  </View>
);
