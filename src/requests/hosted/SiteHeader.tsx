import { useEffect, useEffectEvent } from 'react';
import { DinamicHeader } from '../../components';
import { usePhonesBack } from '../../core/navigation/waysBack';
import { callActivity } from '../../platform/callActivity';
import { useIsInFront } from '../../platform/modal';

interface SiteHeaderProps {
  title?: string;
  onBack: () => void;
}

/** The header over another site, to which a link in a chat has led. Both ways back do the same. */
export function SiteHeader({ title, onBack }: SiteHeaderProps) {
  usePhonesBack(onBack);

  // A tab doesn't close at Android's way back, so the hook above doesn't hear of it there.
  const isInFront = useIsInFront();
  const goBack = useEffectEvent(onBack);
  useEffect(() => (isInFront ? callActivity.takeBack(() => goBack()) : undefined), [isInFront]);

  return <DinamicHeader title={title} showLine back="always" backHandler={onBack} />;
}
