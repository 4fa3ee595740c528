import { useState } from 'react';
import { restart } from '../../platform/browser/life';
import { playCallWay, playedCallWay } from '../../platform/browser/playedCallWay';
import { Button } from '../../ui/button';
import { FilterPill } from '../../ui/filters';
import { Row } from '../../ui/layout';
import { Example, Examples } from './kit/Example';
import { Toolbar } from './Toolbar';

const ways = [
  { way: 'android', title: 'Android' },
  { way: 'ios', title: 'iOS' },
] as const;

/**
 * Chooses whether calls arrive as on Android or on an iPhone. The choice is stored. An iPhone can only be called after
 * the application has started with a member logged in.
 */
export function Calls() {
  const [played, setPlayed] = useState(playedCallWay);
  const choose = (way: typeof played) => {
    playCallWay(way);
    setPlayed(way);
  };
  return (
    <Toolbar>
      <Examples>
        <Example title="Como as chamadas chegam: por notificação (Android) ou na tela do sistema (iOS)">
          <Row style={{ gap: 8 }}>
            {ways.map(({ way, title }) => (
              <FilterPill key={way} title={title} active={way === played} onPress={() => choose(way)} />
            ))}
          </Row>
        </Example>
        <Example title="Depois de escolher, abra o aplicativo uma vez">
          <Row style={{ flexWrap: 'wrap', gap: 8 }}>
            <Button onPress={() => restart({})}>Abrir o aplicativo</Button>
            <Button variant="secundario" onPress={() => restart({ isClosed: true })}>
              Fechar o aplicativo
            </Button>
          </Row>
        </Example>
      </Examples>
    </Toolbar>
  );
}
