import { useState } from 'react';
import { Button } from '../../../ui/button';
import { SaveCalendarModal } from '../../../ui/saveCalendar';
import { Example, Examples } from './Example';

const WEEK_MS = 7 * 24 * 60 * 60 * 1000;
const titulo = 'Caminhada na orla';

function Saving({ label, data }: { label: string; data?: number }) {
  const [visible, setVisible] = useState(false);
  return (
    <Example title={label}>
      <Button onPress={() => setVisible(true)}>SALVAR NA AGENDA</Button>
      <SaveCalendarModal
        titulo={titulo}
        descricao={titulo}
        nota={titulo}
        data={data}
        visible={visible}
        onClose={() => setVisible(false)}
      />
    </Example>
  );
}

export const SaveCalendar = () => (
  <Examples>
    <Saving label="Daqui a uma semana" data={Date.now() + WEEK_MS} />
    <Saving label="Sem data: não consegue salvar" />
  </Examples>
);
