/*
 * Stacks the heading, the description, a widget's control and its error line. The line is built
 * once and placed above or below the control as errorLine says. It appears only while error is
 * set, so a message on its own shows nothing.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { LiveRegion } from '../../../src/platform/liveRegion/LiveRegion';
import { IconError, Sans } from '../../ui';
import { readable } from '../../ui/readable';
import { Text } from './Text';
import type { WidgetProps } from './types';

interface FrameProps
  extends PropsWithChildren,
    Pick<WidgetProps, 'title' | 'description' | 'error' | 'errorColor' | 'headingRef'> {
  /**
   * Reaches Text with the remaining props, as description and headingRef do.
   */
  headingId?: string;
  /** Lists of choices show their error above, where even a long list can't push it out of sight; other fields below. */
  errorLine: 'above' | 'below';
  message?: string;
}

/** Heading, description and error line around a widget's control. */
export function Frame({ title, error, errorColor, errorLine, message, children, ...text }: FrameProps) {
  const line = error && <LabelError errorColor={errorColor} text={message} />;
  return (
    <View style={styles.frame}>
      <Text {...text} label={title} />
      {errorLine === 'above' && line}
      {children}
      {errorLine === 'below' && line}
    </View>
  );
}

function LabelError({ errorColor, text }: { errorColor: string; text?: string }) {
  // An empty message gets the default text too, which ?? would not achieve.
  const message = text || 'Campo obrigatório';
  return (
    <LiveRegion says={[message]} role="alert" style={styles.error}>
      <IconError fill={errorColor} width={20} height={20} />
      <Sans style={[styles.errorText, { color: readable(errorColor) }]}>{message}</Sans>
    </LiveRegion>
  );
}

/**
 * The error text may shrink, so a long message wraps beside the icon instead of running past the
 * edge.
 */
const styles = StyleSheet.create({
  frame: { gap: 12 },
  error: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  errorText: { flexShrink: 1, fontSize: 14 },
});
