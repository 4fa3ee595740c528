import { act, fireEvent, screen } from '@testing-library/react-native';
import { openFunctionality } from '../app/tabs/testing';
import { navigationRef } from '../core/navigation/service';
// Loaded late; compiled for the first time, they would use up the time of a test.
import '../content';
import './APSStack';

export const goBack = () => act(() => navigationRef.goBack());

export const tapText = async (text: string | RegExp) => fireEvent.press((await screen.findAllByText(text))[0]);

/** Marina's home, from the tabs. */
export async function openHome() {
  await openFunctionality('61');
  await tapText(/^Marina/);
  await screen.findByText('A fazer');
}

/** The list may not have drawn an activity's row yet. */
export const openActivity = (idAtividade: number) =>
  act(() => navigationRef.dispatch({ type: 'PUSH', payload: { name: 'DetalheAtividade', params: { idAtividade } } }));
