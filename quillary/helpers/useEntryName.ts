import { useId } from 'react';
import { Platform, type TextInputProps, type TextProps } from 'react-native';

interface EntryName {
  entry: TextInputProps;
  title: TextProps;
}

/**
 * Names an entry and its title for screen readers. Android's reads a filled entry without its label, unless a title that
 * it can reach names the entry. The others would read the title twice.
 */
export function useEntryName(label: string): EntryName {
  const nativeID = useId();
  return Platform.OS === 'android'
    ? { entry: { accessibilityLabelledBy: nativeID }, title: { nativeID, accessibilityLabel: label } }
    : { entry: { accessibilityLabel: label }, title: { 'aria-hidden': true } };
}
