import { useSyncExternalStore } from 'react';
import { oncePer } from '../helpers/oncePer';
import { getFormState, store } from '../store';
import type { FormState } from '../types';
import { readable } from './readable';

export const fixed = {
  arrowBack: '#006FB9',
  textTitle: '#333333',
  text50: '#33333380',
  text4: '#444444',
  textInput: '#000000',
  dark: '#000000',
  dark40: '#00000066',
  dark20: '#00000033',
  shadow: 'rgba(0, 0, 0, 0.1)',
  danger: '#FF0000',
  disable: '#EEEEEE',
  subtitle: '#888888',
  cinzaCC: '#CCCCCC',
  line: '#DDDDDD',
  backgroundFaint: '#8E8E933D',
  background: '#F6F6F6',
  success: 'rgba(91, 206, 91, 1)',
  light: '#FFFFFF',
  faint: 'rgba(136, 136, 136, 1)',
  select: { search: { textResult: 'rgba(170, 170, 170, 1)' } },
} as const;

/** The palette's text colours, made darker where they would be too pale to read. */
const texts = ({ primaryColor = '', errorColor = '', alertColor = '' }: Partial<FormState>) => ({
  title: readable(primaryColor),
  hint: readable(primaryColor, 40),
  error: readable(errorColor),
  errorHint: readable(errorColor, 40),
  alert: readable(alertColor),
  help: readable(fixed.subtitle, 100, fixed.background),
  disabled: readable(fixed.dark, 40, fixed.disable),
});

const mix = ({ primaryColor, errorColor, alertColor }: Partial<FormState>) => ({
  ...fixed,
  primary: primaryColor,
  primary8: primaryColor && `${primaryColor}14`,
  primary40: primaryColor && `${primaryColor}66`,
  error: errorColor,
  error8: errorColor && `${errorColor}14`,
  error40: errorColor && `${errorColor}66`,
  alert: alertColor,
  text: texts({ primaryColor, errorColor, alertColor }),
});

export type Colors = ReturnType<typeof mix>;

/** Each set of the three colours has one palette object, so that palettes can be compared by identity. */
const palettes = new Map<string, Colors>();

const findPalette = oncePer((form: Partial<FormState>): Colors => {
  const name = `${form.primaryColor} ${form.errorColor} ${form.alertColor}`;
  const palette = palettes.get(name) ?? mix(form);
  palettes.set(name, palette);
  return palette;
});

const noForm = {};

/** The form's palette: its own three colours, their tints, and fixed greys. */
export const getColors = (formReduxId: string) => findPalette(getFormState(formReduxId) ?? noForm);

const listeners = new Set<() => void>();
let inUse: Colors[] = [];

/**
 * Hundreds of components use a form's colours, so they are notified only when a palette changes, not at each keystroke.
 */
function tellListeners() {
  const palettes = Object.values(store.getState()).map(findPalette);
  if (palettes.length === inUse.length && palettes.every((palette, index) => palette === inUse[index])) return;
  inUse = palettes;
  for (const tell of listeners) tell();
}

store.subscribe(tellListeners);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The form's palette for a component, which is redrawn when the colours change. */
export function useColors(formReduxId: string) {
  const read = () => getColors(formReduxId);
  return useSyncExternalStore(subscribe, read, read);
}
