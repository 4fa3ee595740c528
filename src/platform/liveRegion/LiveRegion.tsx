import { createContext, type PropsWithChildren, type RefObject, use, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';
import { useIsInFront } from '../modal/useIsInFront';

const HasOpened = createContext<RefObject<boolean>>({ current: true });

/** Stands around a screen or a modal. What that shows as it opens is no change, and isn't announced. */
export function Opening({ children }: PropsWithChildren) {
  const hasOpened = useRef(false);
  useEffect(() => {
    hasOpened.current = true;
  }, []);
  return <HasOpened value={hasOpened}>{children}</HasOpened>;
}

const waiting = new Set<string>();

/** Texts that come at once are said one after the other; several fields that fail in the same words say them once. */
function announce(text: string) {
  if (waiting.size === 0) {
    queueMicrotask(() => {
      for (const next of waiting) AccessibilityInfo.announceForAccessibilityWithOptions(next, { queue: true });
      waiting.clear();
    });
  }
  waiting.add(text);
}

type Texts = (string | null | undefined)[];

/** Announces those of the texts that were not there before. */
function useAnnouncement(texts: Texts) {
  const isInFront = useIsInFront();
  const hasOpened = use(HasOpened);
  const before = useRef<Texts>([]);
  useEffect(() => {
    const news = texts.filter((text) => text && !before.current.includes(text));
    before.current = texts;
    if (news.length > 0 && isInFront && hasOpened.current) announce(news.join('. '));
  });
}

interface LiveRegionProps extends ViewProps {
  /** What it says, for iOS. */
  says: Texts;
}

/** A screen reader tells what appears or changes in it. Android and browsers do so by themselves; iOS needs the texts. */
export function LiveRegion({ says, ...view }: LiveRegionProps) {
  useAnnouncement(Platform.OS === 'ios' ? says : []);
  return <View accessibilityLiveRegion="polite" {...view} />;
}
