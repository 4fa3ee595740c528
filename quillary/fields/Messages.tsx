/*
 * Draws the lines under a field: its help text, its error and its alert. Error and alert share
 * `Message`, which also has them announced by the screen reader. An alert lasts for a limited
 * time, after which the field's `removeAlert` is called with its key; an error stays until the
 * form changes it.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { LiveRegion } from '../../src/platform/liveRegion/LiveRegion';
import { IconError, IconWarning, Sans, useColors } from '../ui';
import type { FieldProps } from './types';

/**
 * In milliseconds, so an alert stays for ten seconds.
 */
const ALERT_DURATION = 10000;

type MessageProps = Pick<FieldProps, 'component' | 'idForm'>;

/** A line of help under the field. */
export function Description({ component, idForm, numberOfLines }: MessageProps & { numberOfLines?: number }) {
  const { text } = useColors(idForm);
  if (!component.description) return null;
  return (
    <Sans numberOfLines={numberOfLines} style={[styles.description, { color: text.help }]}>
      {component.description}
    </Sans>
  );
}

/** What is wrong with the field's value. */
export function ErrorRow({ component, idForm }: MessageProps) {
  const { error, text } = useColors(idForm);
  return <Message text={component.error} color={text.error} icon={<IconError fill={error} {...iconSize} />} />;
}

/** A warning from the field's event. It disappears after a while. */
export function AlertRow({ component, idForm, removeAlert }: MessageProps & Pick<FieldProps, 'removeAlert'>) {
  const { alert, text } = useColors(idForm);
  // Runs even when there is no alert to draw; the effect then sets no timer.
  useAlertLifetime(component, removeAlert);
  return <Message text={component.alert} color={text.alert} icon={<IconWarning fill={alert} {...iconSize} />} />;
}

const iconSize = { width: 16, height: 16 };

function Message({ text, color, icon }: { text?: string | false; color: string; icon: ReactNode }) {
  // Undefined, false and '' all leave no row, so callers can pass the field's text unchecked.
  if (!text) return null;
  return (
    <LiveRegion says={[text]} role="alert" style={styles.row}>
      {icon}
      <Sans style={[styles.message, { color }]}>{text}</Sans>
    </LiveRegion>
  );
}

/** Clears an alert of the field after a while. */
export function useAlertLifetime({ key, alert }: FieldProps['component'], removeAlert: FieldProps['removeAlert']) {
  // A changed alert, key or `removeAlert` cancels the timer and starts the ten seconds anew.
  // Callers should therefore pass a stable function: a new one at each render would keep putting
  // off the removal. The same text set again doesn't extend the time, and unmounting cancels the
  // timer without removing the alert.
  useEffect(() => {
    if (!alert) return;
    const timer = setTimeout(() => removeAlert(key), ALERT_DURATION);
    return () => clearTimeout(timer);
  }, [alert, key, removeAlert]);
}

const styles = StyleSheet.create({
  description: { marginTop: 4, fontSize: 12 },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 4, gap: 4 },
  message: { flexShrink: 1, fontSize: 11 },
});
