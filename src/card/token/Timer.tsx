import { useEffect, useEffectEvent } from 'react';
import { Sans, type SansProps } from '../../ui/text/Sans';
import { useSecondsLeft } from './useSecondsLeft';

interface TimerProps extends SansProps {
  /** The period in seconds; the countdown never shows more. */
  duration?: string | number;
  /** When the countdown reaches zero, by the phone's clock. Without it the countdown stands still. */
  endsAt?: number;
  onFinish: () => void;
}

const toClock = (seconds: number) =>
  [seconds / 3600, (seconds % 3600) / 60, seconds % 60].map((part) => `${Math.floor(part)}`.padStart(2, '0')).join(':');

/** Counts down how long a token is valid. Only this text is drawn again each second. */
export function Timer({ duration, endsAt, onFinish, ...text }: TimerProps) {
  const seconds = useSecondsLeft(endsAt);
  const period = Number(duration) || 0;
  const finish = useEffectEvent(onFinish);
  useEffect(() => {
    // More than a whole period left means that the phone's clock was set back: the token may have run out.
    if (endsAt && (seconds === 0 || seconds > period)) finish();
  }, [endsAt, seconds, period]);
  return <Sans {...text}>{toClock(Math.min(seconds, period))}</Sans>;
}
