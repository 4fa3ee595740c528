import { View } from 'react-native';
import { DinamicHeader, LoadingOpacity, ScreenFrame } from '../../../components';
import { useAlert } from '../../../core/alert';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { isUnavailable } from '../../../core/http';
import { useSelector } from '../../../core/store';
import { PdfComponent } from '../../../ui/documents';
import { setErrorComponent } from '../../../ui/feedback/setErrorComponent';
import { useSingleRun, useStillShown } from '../../../ui/hooks';
import type { APSScreenProps } from '../../routes';
import { getBeneficiario } from '../../slice';
import { useAnexo } from '../loaders';
import { Document } from './Document';
import { shareDoc } from './shareDoc';

export function DetalheAnexo({ route }: APSScreenProps<'DetalheAnexo'>) {
  const { id, descricao } = route.params;
  const request = useAnexo(id);
  const alert = useAlert();
  const remember = useStillShown(id);
  const chaveUnica = useSelector(getBeneficiario)?.chaveUnica;
  // Another person's document may have the same id.
  const record = JSON.stringify([EnumFuncionalidade.APS, chaveUnica, id]);

  const { run: share, running } = useSingleRun(async () => {
    if (!request.data) return;
    const isStillShown = remember();
    const { url, base64, mimeType } = request.data;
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
        return isUnavailable(request.error) ? <PdfComponent record={record} copy="renewed" otherwise={error} /> : error;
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
