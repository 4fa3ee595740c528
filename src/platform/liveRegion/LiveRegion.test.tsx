/*
 * Shows changing texts on a real navigation stack and collects what is announced on iOS. `Form`
 * hands out its state setter, so the test can change the regions from outside, even while another
 * screen covers them. The steps build on each other: what counts as new depends on the texts that
 * the step before has left.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { pause } from '../../core/helpers/pause';
import { LiveRegion, Opening } from './LiveRegion';

type Texts = (string | undefined)[];

const opening: Texts[] = [['Início: 1º de maio', 'Fim: 8 de maio']];
let setShown: (regions: Texts[]) => void;

function Form() {
  const [shown, set] = useState(opening);
  setShown = set;
  // The place is the key, so a region keeps its memory of earlier texts when only its texts
  // change.
  return [...shown.entries()].map(([place, says]) => <LiveRegion key={place} says={says} />);
}

const Stack = createNativeStackNavigator<{ Form: undefined; Other: undefined }>();
const navigation = createNavigationContainerRef<{ Other: undefined }>();

const announced = async () => {
  // Longer than the 100 ms for which a text must stay and the further 100 ms in which the same
  // text is not repeated.
  await pause(300);
  const { calls } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  // Empties the mock's own list, so each check sees only what came since the last one.
  return calls.splice(0);
};

const show = (...regions: Texts[]) => act(async () => setShown(regions));

test('iOS announces what appears or changes on the screen in front, each text once and in turn', async () => {
  const queued = (...texts: string[]) => texts.map((text) => [text, { queue: true }]);
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenLayout={({ children }) => <Opening>{children}</Opening>}>
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(await announced()).toEqual([]);

  const period = ['Início: 1º de maio', 'Fim: 9 de maio'];
  await show(period);
  expect(await announced()).toEqual(queued('Fim: 9 de maio'));
  // A new array with the same texts runs the effect again, but holds nothing new.
  await show([...period]);
  expect(await announced()).toEqual([]);
  // Two fields with the same error give one announcement, and the undefined text is left out
  // before the rest is joined.
  await show(period, ['Campo obrigatório'], ['Campo obrigatório'], ['Sem conexão', undefined, 'Tente de novo']);
  expect(await announced()).toEqual(queued('Campo obrigatório', 'Sem conexão. Tente de novo'));

  await show(period, ['Erro no carregamento']);
  // Removes the region before its 100 ms are over, which clears its timer.
  await show(period);
  expect(await announced()).toEqual([]);

  await act(async () => navigation.navigate('Other'));
  // Changed behind the other screen, the text is only remembered, so it is no longer new when the
  // form comes back.
  await show(['Já é tarde']);
  await act(async () => navigation.goBack());
  expect(await announced()).toEqual([]);
});
