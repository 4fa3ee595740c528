import { useEffect, useEffectEvent } from 'react';
import { Sans, type SansProps } from '../../ui/text/Sans';
import { useSecondsLeft } from './useSecondsLeft';

interface TimerProps extends SansProps {
  /** The period in seconds; the countdown never shows more. */
  duration?: string | number;
  /** When it reaches zero, by the phone's clock. Without it nothing ticks. */
  endsAt?: number;
  onFinish: () => void;
}

const toClock = (seconds: number) =>
  [seconds / 3600, (seconds % 3600) / 60, seconds % 60].map((part) => `${Math.floor(part)}`.padStart(2, '0')).join(':');

/** How long a token still holds. A tick draws nothing but this text. */
export function Timer({ duration, endsAt, onFinish, ...text }: TimerProps) {
  const seconds = useSecondsLeft(endsAt);
  const finish = useEffectEvent(onFinish);
  useEffect(() => {
    if (endsAt && seconds === 0) finish();
  }, [endsAt, seconds]);
  return <Sans {...text}>{toClock(Math.min(seconds, Number(duration) || 0))}</Sans>;
}
