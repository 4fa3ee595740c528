// For tests that draw parts of the kit over the real store.

import { render, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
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

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

export const draw = (element: ReactElement) => render(element, { wrapper });

export const drawHook = <Result,>(useHook: () => Result) => renderHook(useHook, { wrapper });
