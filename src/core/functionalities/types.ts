import type { ComponentType } from 'react';

/** What a navigator needs to register a screen and to open it. */
export interface TelaNavegacao {
  id?: string;
  /** The route under which the screen is registered and opened. */
  name: string;
  component: ComponentType<object>;
  /** Whether the navigator that holds the screen shows its own header over it. */
  headerShow: boolean;
}

export interface FuncionalidadeNavegacao extends TelaNavegacao {
  id: string;
  /** Whether the state keeps a configuration of its own for the functionality. */
  gerarReduceConfiguracao?: boolean;
}
