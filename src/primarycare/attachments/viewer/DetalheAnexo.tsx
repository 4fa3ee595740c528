import { useState } from 'react';
import { View } from 'react-native';
import { DinamicHeader, LoadingOpacity, ScreenFrame } from '../../../components';
import { useAlert } from '../../../core/alert';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { isUnavailable } from '../../../core/http';
import { useSelector } from '../../../core/store';
import { files } from '../../../platform/files';
import { PdfComponent } from '../../../ui/documents';
import { setErrorComponent } from '../../../ui/feedback/setErrorComponent';
import { useSingleRun, useStillShown } from '../../../ui/hooks';
import type { APSScreenProps } from '../../routes';
import { getBeneficiario } from '../../slice';
import { useAnexo } from '../loaders';
import { Document } from './Document';
import type { Documento } from './documento';
import { shareDoc } from './shareDoc';

export function DetalheAnexo({ route }: APSScreenProps<'DetalheAnexo'>) {
  const { id, descricao } = route.params;
  const request = useAnexo(id);
  const alert = useAlert();
  const remember = useStillShown(id);
  const chaveUnica = useSelector(getBeneficiario)?.chaveUnica;
  // Another person's document may have the same id.
  const record = JSON.stringify([EnumFuncionalidade.APS, chaveUnica, id]);

  /** What shows if no server has answered. */
  const [copy, setCopy] = useState({ record, filePath: '' });

  const readCopy = async (): Promise<Documento | null> =>
    copy.filePath && copy.record === record
      ? { base64: await files.readBase64(copy.filePath), mimeType: 'application/pdf' }
      : null;

  const { run: share, running } = useSingleRun(async () => {
    const isStillShown = remember();
    const documento = request.data ?? (await readCopy());
    if (!documento) return;
    const { url, base64, mimeType } = documento;
    const result = await shareDoc({ url, fileName: descricao, base64Data: base64, mimeType }, isStillShown);
    if (result.status || !isStillShown()) return;
    alert.show({ title: result.title, message: result.message });
    // The signed address may have expired.
    request.renew();
  });

  return (
    <ScreenFrame
      header={<DinamicHeader title={descricao} showLine showShareButton onPressShareButton={() => share()} />}
      request={request}
      skeleton={<LoadingOpacity carregando />}
      renderError={(failure) => {
        const error = setErrorComponent(failure);
        if (!isUnavailable(request.error)) return error;
        const keep = ({ filePath }: { filePath: string }) => setCopy({ record, filePath });
        return <PdfComponent record={record} copy="renewed" onFilePath={keep} otherwise={error} />;
      }}
    >
      {(documento) => (
        <View style={{ flex: 1 }}>
          <Document documento={documento} descricao={descricao} record={record} refetch={request.fetchData} />
          <LoadingOpacity carregando={running && !documento.base64} />
        </View>
      )}
    </ScreenFrame>
  );
}
