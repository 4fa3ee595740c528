import { memo, useState } from 'react';
import { Platform } from 'react-native';
import { isInQueue } from '../../calls/meeting';
import { getDataPA } from '../../calls/slice';
import { useSelector } from '../../core/store';
import { loadOnDraw } from '../../ui/loadOnDraw';

// The tab bar draws this at every start, but only a member in the queue needs the rest.
const Banner = loadOnDraw(() => (require('./Banner') as typeof import('./Banner')).Banner);
const FadingBanner = loadOnDraw(() => (require('./FadingBanner') as typeof import('./FadingBanner')).FadingBanner);
const RealtimePAComponent = loadOnDraw(
  () => (require('./useRealtimePA') as typeof import('./useRealtimePA')).RealtimePAComponent,
);

/** The member's place in the queue, kept up to date; nothing without one. */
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
