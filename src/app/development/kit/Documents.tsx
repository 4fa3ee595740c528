import { useState } from 'react';
import { View } from 'react-native';
import { show } from '../../../core/alert';
import { DownloadHeader, PdfComponent } from '../../../ui/documents';
import { useShareFile } from '../../../ui/files';
import { Choices } from './Choices';
import { addressOf } from './samples';

const names = ['Manual', 'De lado', 'Perdido', 'Sem endereço'] as const;

const addresses: Record<(typeof names)[number], string | undefined> = {
  Manual: addressOf('manual.pdf'),
  'De lado': addressOf('manual.pdf'),
  Perdido: addressOf('perdido.pdf'),
  'Sem endereço': undefined,
};

/** Opens and shares documents the way the features do. */
export function Documents() {
  const [name, setName] = useState<(typeof names)[number]>('Manual');
  const { share, loadingFile } = useShareFile();
  const url = addresses[name];

  const send = async () => {
    const result = await share({ url, fileName: name, format: '.pdf' }, () => true);
    if (!result.status) show(result);
  };

  return (
    <View style={{ flex: 1 }}>
      <DownloadHeader title={`${name} do beneficiário titular`} callback={send} loading={loadingFile} />
      <Choices names={names} chosen={name} onChoose={setName} />
      <PdfComponent url={url} horizontal={name === 'De lado'} />
    </View>
  );
}
