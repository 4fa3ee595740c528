import { useState } from 'react';
import { DownloadHeader, PdfView, ScreenFrame } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import { share } from '../../platform/share';
import { useSingleRun } from '../../ui/hooks';
import type { PINSSRoutes } from './routes';

/** The plan's technical document. "Share" uses the copy that the viewer has already downloaded. */
export function DetalheDocumentoPINSS({ route }: StackScreenProps<PINSSRoutes, 'DetalheDocumentoPINSS'>) {
  const { url, titulo } = route.params;
  const [path, setPath] = useState<string>();
  const { run: shareCopy } = useSingleRun(() =>
    share.file({ address: `file://${path}`, mimeType: 'application/pdf' }).catch(() => undefined),
  );
  return (
    <ScreenFrame header={<DownloadHeader action="share" title={titulo} disable={!path} callback={shareCopy} />}>
      <PdfView url={url} onFilePath={({ filePath }) => setPath(filePath)} />
    </ScreenFrame>
  );
}
