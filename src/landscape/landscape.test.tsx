import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { composeApplication } from '../app/composition';
import { draw } from '../ui/testing';
import { VideoFullscreen } from '.';

beforeAll(() => composeApplication());

const Stack = createNativeStackNavigator();

const play = async () => {
  const params = { url: 'https://videos.example/respirar.mp4' };
  await draw(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="VideoFullscreen" component={VideoFullscreen} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const [video] = screen.container.queryAll(({ type }) => type === 'video');
  return video;
};

test('a video goes on from where the last one was left', async () => {
  const first = await play();
  await fireEvent(first, 'timeUpdate', { currentTarget: { paused: false, currentTime: 42 } });
  await screen.unmount();

  const player = { currentTime: 0 };
  await fireEvent(await play(), 'loadedMetadata', { currentTarget: player });
  expect(player.currentTime).toBe(42);
});
