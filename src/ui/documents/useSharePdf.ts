import { showAlert } from '../../core/alert/slice';
import { BaseApi } from '../../core/http';
import { useDispatch } from '../../core/store';
import type { Rota, Talvez } from '../../core/types';
import { type ArquivoCompartilhado, useShareFile } from '../files';
import { falha } from '../files/shareFile';
import { useSingleRun } from '../hooks/useSingleRun';
import { useStillShown } from '../hooks/useStillShown';

/** The answer of a route that gives a document. */
export type DocumentoPdf = Omit<ArquivoCompartilhado, 'format'>;

/**
 * Shares the PDF of the current record, and shows an alert if that fails. `renewAddress` is called if the PDF can't be
 * downloaded: its signed address may have expired.
 */
export function useSharePdf(record: string, renewAddress?: () => unknown) {
  const dispatch = useDispatch();
  const { share, loadingFile } = useShareFile();
  const remember = useStillShown(record);

  const { run } = useSingleRun(async (document: DocumentoPdf) => {
    const isStillShown = remember();
    const result = await share({ ...document, format: '.pdf' }, isStillShown);
    if (result.status || !isStillShown()) return;
    dispatch(showAlert({ title: result.title, message: result.message }));
    if (result === falha) renewAddress?.();
  });

  return { sharePdf: run, loadingFile };
}

interface PdfCall {
  idFuncionalidade: string;
  rota: Talvez<Rota>;
  payload?: object;
  /** Used instead of the name in the answer. */
  fileName?: DocumentoPdf['fileName'];
}

/** Loads a PDF at every press, and shares it. `running` is true during both, `loadingFile` only while sharing. */
export function useFetchAndSharePdf({ idFuncionalidade, rota, payload, fileName }: PdfCall) {
  const dispatch = useDispatch();
  const record = JSON.stringify(payload);
  const { sharePdf, loadingFile } = useSharePdf(record);
  const remember = useStillShown(record);

  const { run, running } = useSingleRun(async () => {
    const isStillShown = remember();
    const api = new BaseApi(idFuncionalidade);
    const response = await api.load<{ data?: Talvez<DocumentoPdf> }>(rota ?? undefined, {}, payload);
    // The screen now shows another document, and the member would think that this one belongs to it.
    if (!isStillShown()) return;
    if (!response.status) return void dispatch(showAlert({ title: 'Atenção', message: response.message }));
    const document = response.data.data;
    await sharePdf({ ...document, fileName: fileName ?? document?.fileName });
  });

  return { fetchAndShare: run, running, loadingFile };
}
