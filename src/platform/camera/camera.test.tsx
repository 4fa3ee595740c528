import { act, render, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { readFile } from '../files/index.web';
import { type CameraHandle, LiveCamera } from './index.web';
import { playedCamera, showCodes } from './played';

afterEach(() => {
  playedCamera.present = true;
});

test('the camera reads the wanted kinds of code and takes photos, but only while it is active', async () => {
  const ref = createRef<CameraHandle>();
  const [onCodes, onReady] = [jest.fn(), jest.fn()];
  const camera = (active: boolean) => <LiveCamera {...{ ref, active, onCodes, onReady }} codeTypes={['qr']} />;
  const { rerender } = await render(camera(true));
  await waitFor(() => expect(onReady).toHaveBeenCalledTimes(1));
  await act(() => {
    showCodes('ean-13', '7891234567895');
    showCodes('qr', 'a', 'b');
  });
  expect((await readFile(`${await ref.current?.takePhoto()}`)).type).toBe('image/jpeg');

  await rerender(camera(false));
  showCodes('qr', 'late');
  expect(onCodes.mock.calls).toEqual([[[{ value: 'a' }, { value: 'b' }]]]);
  await expect(ref.current?.takePhoto()).rejects.toThrow('does not run');

  await rerender(camera(true));
  await waitFor(() => expect(onReady).toHaveBeenCalledTimes(2));
});

test('a missing camera is reported, and never becomes ready', async () => {
  playedCamera.present = false;
  const [onUnavailable, onReady] = [jest.fn(), jest.fn()];
  await render(<LiveCamera onUnavailable={onUnavailable} onReady={onReady} />);
  await waitFor(() => expect(onUnavailable).toHaveBeenCalled());
  expect(onReady).not.toHaveBeenCalled();
});
