import type { EsquemaCor } from '../../core/colourScheme/slice';
import { getColors } from './colors';

const { branco, preto00 } = getColors();

const barrasPadrao = {
  statusBar: { statusBarStyle: 'dark-content', corFundoStatusBar: branco },
  navigationBar: {
    headerStyle: { backgroundColor: branco, elevation: 0, shadowOpacity: 0 },
    headerTintColor: preto00,
    headerTitleStyle: { fontSize: 18, alignSelf: 'center', color: preto00 },
  },
} as const;

const setStatusBarStyle = (value?: string) => (value === 'light' || value === 'dark' ? value : 'dark');

export function setStatusBarPadrao(block: EsquemaCor['statusBar'] = {}) {
  const options = { ...barrasPadrao.statusBar, ...block };
  return { ...options, statusBarStyle: `${setStatusBarStyle(options.statusBarStyle)}-content` as const };
}

/** Options for the screens of a stack. The header is always white, whatever the operator's colours are. */
export function setNavigationBarPadrao(navegacao: EsquemaCor['navegacao']) {
  const { navigationBar } = barrasPadrao;
  return {
    ...navigationBar,
    headerStyle: { ...navigationBar.headerStyle, backgroundColor: branco },
    // The native stack reads only these options. Without the last two, newer iOS versions draw glass behind the
    // buttons.
    headerShadowVisible: false,
    headerLeftBackgroundVisible: false,
    headerRightBackgroundVisible: false,
    headerTitleAlign: 'center' as const,
    headerTintColor: navegacao?.corVoltarNavegacao ?? navigationBar.headerTintColor,
    headerTitleStyle: { ...navigationBar.headerTitleStyle, color: navegacao?.corTituloNavegacao },
  };
}
