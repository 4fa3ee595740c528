import type { ComponentType } from 'react';

/** What a navigator needs to register and open a screen. */
export interface TelaNavegacao {
  id?: string;
  /** The route under which the screen is registered and opened. */
  name: string;
  component: ComponentType<object>;
  /** Whether the navigator around the screen shows its header above it. */
  headerShow: boolean;
}

export interface FuncionalidadeNavegacao extends TelaNavegacao {
  id: string;
  /** Whether the functionality has a configuration of its own in the state. */
  gerarReduceConfiguracao?: boolean;
}
