import { useState } from 'react';
import type { UploadedDoc } from '../../../kelvardi';
import { DocumentsManager } from '../../forms';
import { Button } from '../../ui/button';
import { Sans } from '../../ui/text';
import { Example, Examples } from './kit/Example';
import { Toolbar } from './Toolbar';

/** The upload panel as a feature opens it, with the events that the feature gets. */
export function Attachments() {
  const [opened, setOpened] = useState<{ allowDeleteUploadFile: boolean }>();
  const [docs, setDocs] = useState<UploadedDoc[]>([]);
  const [events, setEvents] = useState<string[]>([]);
  const note = (event: string) => setEvents((earlier) => [...earlier, event]);

  const finish = (sent: UploadedDoc[]) => {
    setDocs(sent);
    setOpened(undefined);
  };

  return (
    <Toolbar>
      <Examples>
        <Button size="grande" onPress={() => setOpened({ allowDeleteUploadFile: true })}>
          ABRIR O PAINEL
        </Button>
        <Button size="grande" variant="secundario" onPress={() => setOpened({ allowDeleteUploadFile: false })}>
          ABRIR SEM EXCLUSÃO
        </Button>
        <Example title="O que aconteceu">
          <Sans>{events.join('\n') || 'Nada ainda.'}</Sans>
        </Example>
        <Example title="O que o painel entregou">
          <Sans selectable>{JSON.stringify(docs, null, 2)}</Sans>
        </Example>
      </Examples>
      <DocumentsManager
        {...opened}
        showUplodComponent={opened !== undefined}
        initialData={docs}
        onStartUploadFile={({ fileName }) => note(`Começou: ${fileName}`)}
        onEndUploadFile={({ fileName }) => note(`Chegou: ${fileName}`)}
        onDeleteUploadedFile={(files) => note(`Excluído: ${files.map(({ fileName }) => fileName).join(', ')}`)}
        onFinishUpload={finish}
      />
    </Toolbar>
  );
}
