// For tests that draw parts of the kit over the real store.

import { render, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '../core/store';
import type { EsquemaCor } from './theme';

export const testScheme = {
  aplicacao: { corPrimariaAplicacao: '#0B7A75' },
  botaoPrincipal: { corBotaoPrincipal: '#0B7A75', corTextoBotaoPrincipal: '#FFFFFF' },
  botaoSecundario: { corBotaoSecundario: '#E3F2F1', corTextoBotaoSecundario: '#075E5A' },
  botaoNegativo: { corBotaoNegativo: '#B3261E', corTextoBotaoNegativo: '#FFFFFE' },
  dashboard: { corIconeDashboard: '#123456', corTextoDashboard: '#24403F' },
  navegacao: { corAbaNavegacao: '#0B7A76' },
} satisfies EsquemaCor;

const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** Nothing is measured in a test: without insets a modal would wait for them. */
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <SafeAreaInsetsContext value={noInsets}>{children}</SafeAreaInsetsContext>
  </Provider>
);

export const draw = (element: ReactElement) => render(element, { wrapper });

export const drawHook = <Result,>(useHook: () => Result) => renderHook(useHook, { wrapper });
