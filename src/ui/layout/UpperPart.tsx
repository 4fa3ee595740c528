import type { PropsWithChildren } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useFixedHeadings, useIsWindowLow } from '../../platform/text/size';

/**
 * What stays above a part that scrolls. It leaves that one room, most of the height with large texts or in a low window, and
 * scrolls itself where it is higher.
 */
export function UpperPart({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const usualHeight = useFixedHeadings() ? '75%' : '40%';
  const maxHeight = useIsWindowLow() ? '25%' : usualHeight;
  return (
    <ScrollView
      tabIndex={0}
      alwaysBounceVertical={false}
      style={[styles.limited, { maxHeight }]}
      contentContainerStyle={style}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ limited: { flexGrow: 0, flexShrink: 0 } });
