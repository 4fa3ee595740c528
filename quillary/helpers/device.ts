import { Platform } from 'react-native';

export const isIOS = Platform.OS === 'ios';
export const isAndroid = !isIOS;

/** Height of the header of a full-screen picker. */
export const headerHeight = isAndroid ? 76 : 56;

const extraHeights: Record<string, number> = { file: 120, radio: 150 };
export const getExtraHeight = (type: string) => extraHeights[type] ?? 75;

/** A whole number from `min` to below `max`. */
export function getRandomInt(min: number, max: number): number {
  const first = Math.ceil(min);
  return first + Math.floor(Math.random() * (Math.floor(max) - first));
}
