import { type ComponentRef, type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useStyles } from '../ui/theme';
import { usePanelHeight } from './layout';

interface CardAreaProps {
  /** Begins at the end, where the card has its button. */
  showsEnd?: boolean;
  marginTop?: number;
  children: ReactNode;
}

/** The room above the appointment's panel. Scrolls if it is too low for its card. */
export function CardArea({ showsEnd, marginTop, children }: CardAreaProps) {
  const styles = useStyles(getStyles);
  const paddingBottom = usePanelHeight() + 12;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const showEnd = () => scroll.current?.scrollToEnd({ animated: false });
  return (
    <ScrollView
      ref={scroll}
      tabIndex={0}
      onContentSizeChange={showsEnd ? showEnd : undefined}
      alwaysBounceVertical={false}
      style={{ marginTop }}
      contentContainerStyle={[styles.area, { paddingBottom }]}
    >
      {children}
    </ScrollView>
  );
}

const getStyles = () =>
  StyleSheet.create({
    area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 4, paddingHorizontal: 15 },
  });
