import { useState } from 'react';
import { connections, isConnection, playConnection, playedConnection } from '../../platform/browser/connection';
import { FilterPill } from '../../ui/filters';
import { Row } from '../../ui/layout';
import { Example, Examples } from './kit/Example';
import { Toolbar } from './Toolbar';

const names = Object.keys(connections).filter(isConnection);

/** Chooses the simulated connection. The choice is stored, and changes other tabs at once. */
export function Connection() {
  const [played, setPlayed] = useState(playedConnection);
  const choose = (name: typeof played) => {
    playConnection(name);
    setPlayed(name);
  };
  return (
    <Toolbar>
      <Examples>
        <Example title="A conexão que o navegador simula, em todas as abas">
          <Row style={{ flexWrap: 'wrap', gap: 8 }}>
            {names.map((name) => (
              <FilterPill key={name} title={name} active={name === played} onPress={() => choose(name)} />
            ))}
          </Row>
        </Example>
      </Examples>
    </Toolbar>
  );
}
