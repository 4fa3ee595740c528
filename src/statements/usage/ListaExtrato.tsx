import { DinamicHeader, Frame, LoadingOpacity } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useConfig } from '../../core/hooks';
import { useFetchAndSharePdf } from '../../ui/documents/useSharePdf';
import { Screen } from '../../ui/layout/Screen';
import { DateHeader } from './DateHeader';
import { Skeleton } from './Skeleton';
import type { ParametrosUtilizacao } from './types';
import { UsageList } from './UsageList';
import { useExtrato } from './useExtrato';

const id = EnumFuncionalidade.ExtratoUtilizacao;

/** The services that the family used in a month or in a chosen period. */
export function ListaExtrato() {
  const config = useConfig<ParametrosUtilizacao>(id, { fetchOnOpen: true, clearOnClose: true });
  const title = useFuncionalidade(id).getInfoFuncionalidade()?.nome;
  const { extrato, filtros, periodo, reloading, request, setFiltrosCallback } = useExtrato(config);
  const pdf = useFetchAndSharePdf({ ...config.route('extratoPdf'), payload: periodo });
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
