import { act, fireEvent, screen } from '@testing-library/react-native';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { renderizadorFuncionalidade } from '../core/functionalities/open';
import { navigationRef } from '../core/navigation/service';

/** Opens the programme from the tabs and chooses a person. */
export async function pick(name: RegExp) {
  await act(() => void renderizadorFuncionalidade(EnumFuncionalidade.APS, {}));
  await fireEvent.press((await screen.findAllByText(name))[0]);
}

/** Marina's home. */
export async function openHome() {
  await pick(/^Marina/);
  await screen.findByText('A fazer');
}

/** Opens an activity directly, because the list may not have drawn its row yet. */
export const openActivity = (idAtividade: number | '') =>
  act(() => navigationRef.dispatch({ type: 'PUSH', payload: { name: 'DetalheAtividade', params: { idAtividade } } }));
