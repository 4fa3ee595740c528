import { useState } from 'react';
import { DownloadHeader, PdfView, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig } from '../../core/hooks';
import type { FamiliarLinha } from '../../core/member';
import type { StackScreenProps } from '../../core/navigation/routes';
import { share } from '../../platform/share';
import { askAddress } from '../../ui/documents';
import { useSingleRun } from '../../ui/hooks';
import type { PINSSRoutes } from './routes';
import type { Plano } from './types';

/** The plan's technical document. "Share" uses the copy that the viewer has already downloaded. */
export function DetalheDocumentoPINSS({ route }: StackScreenProps<PINSSRoutes, 'DetalheDocumentoPINSS'>) {
  const { url, titulo, beneficiario } = route.params;
  // The rest of what was chosen isn't always the same, such as its colour.
  const { chaveUnica, numeroContrato }: Partial<FamiliarLinha> = beneficiario;
  const detail = useConfig(EnumFuncionalidade.PINSS).route('detalhe');
  const [path, setPath] = useState<string>();
  const { run: shareCopy } = useSingleRun(() =>
    share
      .file({ address: `file://${path}`, mimeType: 'application/pdf', name: `${titulo || 'documento'}.pdf` })
      .catch(() => undefined),
  );
  return (
    <ScreenFrame header={<DownloadHeader action="share" title={titulo} disable={!path} callback={shareCopy} />}>
      <PdfView
        url={url}
        record={JSON.stringify([detail.idFuncionalidade, chaveUnica, numeroContrato])}
        copy="renewed"
        renewAddress={() =>
          askAddress<Plano>({ ...detail, payload: { beneficiario }, read: (plano) => plano.urlDocumentoTecnico })
        }
        onFilePath={({ filePath }) => setPath(filePath)}
      />
    </ScreenFrame>
  );
}
