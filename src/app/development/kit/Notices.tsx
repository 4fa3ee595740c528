import { useState } from 'react';
import { View } from 'react-native';
import { decodeBase64Json, encodeBase64Json } from '../../../core/helpers/base64';
import { removeAcentuacao, toDialable } from '../../../core/helpers/text';
import { Button } from '../../../ui/button';
import { Alerta } from '../../../ui/feedback';
import { shareDefault } from '../../../ui/files';
import { DashedRule, Row } from '../../../ui/layout';
import { Tab } from '../../../ui/layout/Tab';
import { Sans } from '../../../ui/text';
import { Example, Examples } from './Example';
import { longMessage } from './samples';

const tabs = ['Atividades', 'Evolução', 'Cursos', 'Anexos'].map((name, index) => ({ id: index + 1, name }));
const encoded = encodeBase64Json({ nome: 'Conceição' });

function ControlledTab() {
  const [active, setActive] = useState(2);
  return (
    <Tab tabs={tabs} active={active} onTabChange={setActive}>
      <Button variant="link" onPress={() => setActive((active % tabs.length) + 1)}>
        Próxima aba
      </Button>
    </Tab>
  );
}

export function Notices() {
  return (
    <Examples>
      <Example title="Alerta: com e sem botão">
        <Alerta message={longMessage} style={{ marginBottom: 10 }} />
        <Alerta message="Atende somente com hora marcada." showCloseButton={false} textSize={12} />
      </Example>
      <Example title="DashedRule: deitada e em pé">
        <DashedRule />
        <Row style={{ gap: 15, marginTop: 10 }}>
          <Sans>{'12/03\n09:30'}</Sans>
          <DashedRule vertical thickness={2} dashLength={2} dashGap={8} />
          <View style={{ flex: 1 }}>
            <Sans>Clínica Maré Mansa</Sans>
          </View>
        </Row>
      </Example>
      <Example title="Tab que a tela controla">
        <ControlledTab />
      </Example>
      <Example title="shareDefault">
        <Button onPress={() => shareDefault({ title: 'Instruções', message: longMessage })}>Compartilhar texto</Button>
      </Example>
      <Example title="removeAcentuacao, toDialable, JSON em Base64">
        <Sans>{removeAcentuacao('Obstetrícia e Nutrição')}</Sans>
        <Sans>{toDialable('(11) 91234-5678')}</Sans>
        <Sans>{`${encoded}: ${decodeBase64Json<{ nome: string }>(encoded)?.nome}`}</Sans>
      </Example>
    </Examples>
  );
}
