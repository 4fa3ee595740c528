import { fireEvent, render, screen } from '@testing-library/react-native';
import { MapMarker, MapView } from './index.web';

test('a map reports that it is ready, and its markers can be pressed', async () => {
  const onReady = jest.fn();
  const onPress = jest.fn();
  await render(
    <MapView onReady={onReady}>
      <MapMarker coordinate={{ latitude: -3.7, longitude: -38.5 }} accessibilityLabel="Clínica" onPress={onPress} />
    </MapView>,
  );
  expect(onReady).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByLabelText('Clínica'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
