import { memo, useState } from 'react';
import { Platform } from 'react-native';
import { isInQueue } from '../../calls/meeting';
import { getDataPA } from '../../calls/slice';
import { useSelector } from '../../core/store';
import { loadOnDraw } from '../../ui/loadOnDraw';

// Loaded only for a member in the queue, because the tab bar draws this component at every start.
const Banner = loadOnDraw(() => (require('./Banner') as typeof import('./Banner')).Banner);
const FadingBanner = loadOnDraw(() => (require('./FadingBanner') as typeof import('./FadingBanner')).FadingBanner);
const RealtimePAComponent = loadOnDraw(
  () => (require('./useRealtimePA') as typeof import('./useRealtimePA')).RealtimePAComponent,
);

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
