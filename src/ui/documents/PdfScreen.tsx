import type { ComponentProps, ReactNode } from 'react';
import { type useConfig, useFetchData } from '../../core/hooks';
import type { Talvez } from '../../core/types';
import { LoadingOpacity, LoadingScreen } from '../feedback/Veil';
import { Frame } from '../frame';
import { Screen } from '../layout/Screen';
import { DownloadHeader } from './DownloadHeader';
import { PdfComponent } from './PdfComponent';
import { type DocumentoPdf, useSharePdf } from './useSharePdf';

interface PdfScreenProps extends Pick<ComponentProps<typeof PdfComponent>, 'copy'> {
  title?: string;
  /** What `useConfig` gives, and the name of the route in it. */
  config: ReturnType<typeof useConfig>;
  routeName: string;
  /** Another payload is another document. */
  payload: object;
  fileName?: DocumentoPdf['fileName'];
  /** Covers the screen while the document is being shared. */
  overlay?: boolean;
  /** Stands in place of the document's header until there is a document. */
  waitingHeader?: ReactNode;
}

/** Null for an answer with neither address nor content, which the frame shows as a failure. */
const toDocument = (answer: Talvez<DocumentoPdf>) =>
  answer?.url || answer?.base64 ? { url: answer.url, base64: answer.base64 } : null;

/** A whole screen that asks for one document, shows it and shares it. */
export function PdfScreen({
  title,
  config,
  routeName,
  payload,
  fileName,
  copy,
  overlay = true,
  waitingHeader,
}: PdfScreenProps) {
  const record = JSON.stringify(payload);
  const request = useFetchData({
    ...config.route(routeName),
    payload,
    subject: record,
    formatPayloadEntrada: toDocument,
  });
  const { sharePdf, loadingFile } = useSharePdf(record);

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
        {(document) => <PdfComponent {...document} record={record} copy={copy} />}
      </Frame>
      <LoadingOpacity carregando={overlay && loadingFile} />
    </Screen>
  );
}
