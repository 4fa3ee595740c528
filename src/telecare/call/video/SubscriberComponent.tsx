import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { formatAvatar, type MeetingData } from '../../../calls/meeting';
import { getTextoCameraDesabilitada } from '../../../calls/texts';
import { getStatusInternetConnection } from '../../../core/network/slice';
import { store, useSelector } from '../../../core/store';
import { type RemoteStream, RemoteVideo } from '../../../platform/videoCall';
import { useStyles } from '../../../ui/theme';
import { usePanelHeight } from '../../layout';
import { AbovePanel, AppOfflineComponent, AtendenteConectandoComponent, NoticeText } from '../Notices';
import { isProfessional } from './professional';

/** How far the picture reaches below the panel, to fill the gaps at its round corners. */
const UNDER_PANEL = 15;

interface SubscriberProps {
  meetingData: MeetingData;
  isConnected: boolean;
  stream?: string;
  endCall: (connectionFailed: boolean) => void;
}

/** The professional's picture, or a text that says why there is none. Plays the sound of everybody in the session. */
export function SubscriberComponent({ meetingData, isConnected, stream, endCall }: SubscriberProps) {
  const { width, height } = useWindowDimensions();
  const panelHeight = usePanelHeight();
  const isOnline = useSelector(getStatusInternetConnection);
  // The stream whose camera is off. A professional who loses the connection returns with a new stream, which may have a
  // picture.
  const [darkStream, setDarkStream] = useState<string>();
  const isPresent = isOnline && isConnected;
  const hasVideo = darkStream !== stream;

  const onVideoChange = ({ id, participant }: RemoteStream, isOn: boolean) => {
    if (isProfessional(participant)) setDarkStream(isOn ? undefined : id);
  };
  const onInterrupted = ({ participant }: RemoteStream) => {
    if (isProfessional(participant) && getStatusInternetConnection(store.getState())) endCall(true);
  };

  return (
    <>
      <RemoteVideo
        shownStreamId={isPresent && hasVideo ? stream : undefined}
        style={{ width, height: height - panelHeight + UNDER_PANEL }}
        onVideoChange={onVideoChange}
        onInterrupted={onInterrupted}
      />
      {!isOnline && <AppOfflineComponent />}
      {isOnline && !isConnected && <AtendenteConectandoComponent />}
      {isPresent && !hasVideo && <CameraOff meetingData={meetingData} />}
    </>
  );
}

function CameraOff({ meetingData }: Pick<SubscriberProps, 'meetingData'>) {
  const styles = useStyles(getStyles);
  const text = useSelector(getTextoCameraDesabilitada);
  return (
    <AbovePanel>
      <Image aria-hidden source={formatAvatar(meetingData)} style={styles.avatar} />
      <NoticeText text={text} />
    </AbovePanel>
  );
}

const getStyles = () => StyleSheet.create({ avatar: { width: 80, height: 80, borderRadius: 40 } });
