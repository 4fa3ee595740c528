import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelError } from './LabelError';
import { Text } from './Text';
import type { WidgetProps } from './types';

interface FrameProps extends PropsWithChildren, Pick<WidgetProps, 'title' | 'description' | 'error' | 'errorColor'> {
  /** Choices have their error line above them, where a long list can't hide it; a field has it below. */
  errorLine: 'above' | 'below';
  message?: string;
}

/** Heading, description and error line around a widget's control. */
export function Frame({ title, description, error, errorColor, errorLine, message, children }: FrameProps) {
  const line = error && <LabelError errorColor={errorColor} text={message} />;
  return (
    <View style={styles.frame}>
      <Text label={title} description={description} />
      {errorLine === 'above' && line}
      {children}
      {errorLine === 'below' && line}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { gap: 12 } });
