import type { ReactNode } from 'react';
import { type useConfig, useFetchData } from '../../core/hooks';
import type { Talvez } from '../../core/types';
import { LoadingOpacity, LoadingScreen } from '../feedback/Veil';
import { Frame } from '../frame';
import { Screen } from '../layout/Screen';
import { DownloadHeader } from './DownloadHeader';
import { PdfComponent } from './PdfComponent';
import { type DocumentoPdf, useSharePdf } from './useSharePdf';

interface PdfScreenProps {
  title?: string;
  /** The result of `useConfig`, and the name of the route that gives the document. */
  config: ReturnType<typeof useConfig>;
  routeName: string;
  /** The request for the document. If it changes, another document is loaded. */
  payload: object;
  fileName?: DocumentoPdf['fileName'];
  /** Covers the screen while the document is shared. */
  overlay?: boolean;
  /** Shown instead of the document's header until the document has loaded. */
  waitingHeader?: ReactNode;
}

/** Null for an answer without address and content. The frame then shows an error. */
const toDocument = (answer: Talvez<DocumentoPdf>) =>
  answer?.url || answer?.base64 ? { url: answer.url, base64: answer.base64 } : null;

/**
 * A whole screen that loads a document, shows it and can share it. A document may change and keep its address, so each
 * opening downloads it again.
 */
export function PdfScreen({
  title,
  config,
  routeName,
  payload,
  fileName,
  overlay = true,
  waitingHeader,
}: PdfScreenProps) {
  const route = config.route(routeName);
  const record = JSON.stringify([route.idFuncionalidade, routeName, payload]);
  const request = useFetchData({
    ...route,
    payload,
    subject: record,
    formatPayloadEntrada: toDocument,
    staysAsOpened: true,
  });
  const { sharePdf, loadingFile } = useSharePdf(record, request.renew);

  return (
    <Screen>
      {waitingHeader && !request.data ? (
        waitingHeader
      ) : (
        <DownloadHeader
          action="share"
          title={title}
          loading={loadingFile}
          callback={() => sharePdf({ ...request.data, fileName })}
        />
      )}
      <Frame config={config} request={request} skeleton={<LoadingScreen />}>
        {(document) => <PdfComponent {...document} record={record} copy="renewed" refetch={request.fetchData} />}
      </Frame>
      <LoadingOpacity carregando={overlay && loadingFile} />
    </Screen>
  );
}
