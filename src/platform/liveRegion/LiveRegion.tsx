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

/** What is gone again this soon was never to be seen, such as an old error that stood until its request began anew. */
const SETTLE_MS = 100;

const justSaid = new Set<string>();

/** Behind what is being said. Several fields that fail in the same words say them once. */
function announce(text: string) {
  if (justSaid.has(text)) return;
  justSaid.add(text);
  setTimeout(() => justSaid.delete(text), SETTLE_MS);
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

type Texts = (string | null | undefined)[];

/** Announces on iOS those of the texts that were not there before. */
function useAnnouncement(texts: Texts) {
  const isInFront = useIsInFront();
  const hasOpened = use(HasOpened);
  const before = useRef<Texts>([]);
  useEffect(() => {
    if (Platform.OS !== 'ios') return;
    if (!isInFront || !hasOpened.current) {
      before.current = texts;
      return;
    }
    const timer = setTimeout(() => {
      const news = texts.filter((text) => text && !before.current.includes(text));
      before.current = texts;
      if (news.length > 0) announce(news.join('. '));
    }, SETTLE_MS);
    return () => clearTimeout(timer);
  });
}

interface LiveRegionProps extends ViewProps {
  /** What it says, for iOS. */
  says: Texts;
}

/** A screen reader tells what appears or changes in it. Android and browsers do so by themselves; iOS needs the texts. */
export function LiveRegion({ says, ...view }: LiveRegionProps) {
  useAnnouncement(says);
  return <View accessibilityLiveRegion="polite" {...view} />;
}
