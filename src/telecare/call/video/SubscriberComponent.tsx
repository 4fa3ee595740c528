import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { formatAvatar, type MeetingData } from '../../../calls/meeting';
import { getTextoCameraDesabilitada } from '../../../calls/texts';
import { getStatusInternetConnection } from '../../../core/network/slice';
import { store, useSelector } from '../../../core/store';
import { type RemoteStream, RemoteVideo } from '../../../platform/videoCall';
import { useStyles } from '../../../ui/theme';
import { usePanelHeight } from '../../layout';
import { AbovePanel, AppOfflineComponent, AtendenteConectandoComponent, NoticeText } from '../Notices';

/** How far the picture reaches below the panel, to fill the gaps at its round corners. */
const UNDER_PANEL = 15;

interface SubscriberProps {
  meetingData: MeetingData;
  isConnected: boolean;
  /** The professional's stream to show. */
  stream?: RemoteStream;
  onVideoChange: (stream: RemoteStream, hasVideo: boolean) => void;
  endCall: (connectionFailed: boolean) => void;
}

/** The professional's picture, or a text that says why there is none. Plays the sound of everybody in the session. */
export function SubscriberComponent({ meetingData, isConnected, stream, onVideoChange, endCall }: SubscriberProps) {
  const { width, height } = useWindowDimensions();
  const panelHeight = usePanelHeight();
  const isOnline = useSelector(getStatusInternetConnection);
  const isPresent = isOnline && isConnected;
  const hasVideo = stream?.hasVideo;

  const onInterrupted = ({ id }: RemoteStream) => {
    if (id === stream?.id && getStatusInternetConnection(store.getState())) endCall(true);
  };

  return (
    <>
      <RemoteVideo
        shownStreamId={isPresent && hasVideo ? stream?.id : undefined}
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
