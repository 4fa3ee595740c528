import { render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Services } from '../../services/index';
import { startOperator } from '../app/testing';
import { BaseApi } from '../core/http';
import { setLoginSuccess } from '../core/member/slice';
import { store } from '../core/store';
import { OwnVideo, RemoteVideo, VideoSession, type VideoSessionHandle } from '../platform/videoCall';

let services: Services;

beforeAll(async () => {
  services = await startOperator();
  store.dispatch(setLoginSuccess(services.signIn('marina')));
});
afterAll(() => services.close());

test("the browser's video session reports the professional's signals, but not the member's own", async () => {
  type Record = { data: { meeting: { apiKey: string; sessionId: string; token: string } } };
  const query = { idMeeting: 'meeting-7301' };
  const { data } = await new BaseApi().doRequest<Record>({ urlBase: 'acessoSalaEspera' }, {}, {}, query);
  const session = createRef<VideoSessionHandle>();
  const heard: string[] = [];
  const hears = (...events: string[]) => waitFor(() => expect(heard).toEqual(events)).then(() => heard.splice(0));
  const press = (button: string) => services.press('professional', button);

  await render(
    <VideoSession
      {...data.data.meeting}
      ref={session}
      onConnected={() => heard.push('connected')}
      onDisconnected={() => heard.push('disconnected')}
      onParticipantJoined={(participant) => heard.push(participant.data)}
      onParticipantLeft={() => heard.push('left')}
      onStreamCreated={() => heard.push('stream')}
      onStreamDestroyed={() => heard.push('no stream')}
      onSignal={(type) => heard.push(type)}
    >
      <OwnVideo audio video camera="front" />
      <RemoteVideo onVideoChange={(_, on) => heard.push(`video ${on}`)} onInterrupted={() => heard.push('stalled')} />
    </VideoSession>,
  );
  const arrival = ['{"userType":"operadora"}', 'stream'];
  await hears('connected', ...arrival);
  expect(screen.queryByTestId('remote-video')).toBeNull();
  session.current?.signal('own');
  for (const button of ['cameraOff', 'cameraOn', 'stall', 'drop']) await press(button);
  await hears('video false', 'video true', 'stalled', 'no stream', 'left');
  for (const button of ['join', 'hangUp', 'cut']) await press(button);
  await hears(...arrival, 'endCall', 'no stream', 'left', 'disconnected');
  expect(services.shown('professional')).toEqual([]);
});
