import { memo, useState } from 'react';
import { Platform } from 'react-native';
import { isInQueue } from '../../calls/meeting';
import { getDataPA } from '../../calls/slice';
import { useSelector } from '../../core/store';
import { Banner } from './Banner';
import { FadingBanner } from './FadingBanner';
import { RealtimePAComponent } from './useRealtimePA';

/** The banner with the member's place in the queue. Draws nothing if there is none. */
export const ProntoAtendimentoComponent = memo(function ProntoAtendimentoComponent() {
  const entry = useSelector((state) => (isInQueue(state) ? getDataPA(state) : undefined));
  const [hasWaited, setHasWaited] = useState(false);
  if (entry && !hasWaited) setHasWaited(true);
  if (!hasWaited) return null;
  return (
    <>
      {Platform.OS === 'ios' ? <FadingBanner entry={entry} /> : entry && <Banner entry={entry} />}
      {entry && <RealtimePAComponent idMeeting={entry.idMeeting} />}
    </>
  );
});
