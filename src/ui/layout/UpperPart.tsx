import type { PropsWithChildren } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFixedHeadings, useIsWindowLow } from '../../platform/text/size';

/**
 * What stays above a part that scrolls. With large texts or in a low window it leaves that one most of the height, and
 * scrolls itself.
 */
export function UpperPart({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const maxHeight = useIsWindowLow() ? '25%' : '40%';
  if (useFixedHeadings()) return <View style={style}>{children}</View>;
  return (
    <ScrollView tabIndex={0} style={[styles.limited, { maxHeight }]} contentContainerStyle={style}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ limited: { flexGrow: 0, flexShrink: 0 } });
