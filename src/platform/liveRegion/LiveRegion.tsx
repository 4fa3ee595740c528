import { createContext, type PropsWithChildren, type RefObject, use, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';
import { useIsInFront } from '../modal/useIsInFront';

const HasOpened = createContext<RefObject<boolean>>({ current: true });

/** Stands around a screen or a modal. Texts that are there as it opens aren't announced, only those that come later. */
export function Opening({ children }: PropsWithChildren) {
  const hasOpened = useRef(false);
  useEffect(() => {
    hasOpened.current = true;
  }, []);
  return <HasOpened value={hasOpened}>{children}</HasOpened>;
}

/** Texts that disappear within this time aren't announced, such as an old error as its request is repeated. */
const SETTLE_MS = 100;

const justSaid = new Set<string>();

/** Waits for the end of the present announcement. If several fields fail with the same text, it is announced once. */
function announce(text: string) {
  if (justSaid.has(text)) return;
  justSaid.add(text);
  setTimeout(() => justSaid.delete(text), SETTLE_MS);
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

type Texts = (string | null | undefined)[];

/** On iOS, announces those of the texts that were not there before. */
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
  /** The texts in it. Only iOS needs them. */
  says: Texts;
}

/**
 * Screen readers announce what appears or changes in it. Android and browsers do so by themselves; iOS needs `says`.
 */
export function LiveRegion({ says, ...view }: LiveRegionProps) {
  useAnnouncement(says);
  // Android makes no native view of one that only places its content, and says nothing then.
  return <View collapsable={false} accessibilityLiveRegion="polite" {...view} />;
}
