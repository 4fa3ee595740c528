/** The package's own palette: for states, and where the host gives no brand colour. */
export const colors = {
  primary: 'rgba(0, 111, 185, 1)',
  primary5: '#006FB90D',
  primary40: '#006FB966',
  shadow: 'rgba(0, 0, 0, 0.1)',
  disabled: 'rgba(0, 0, 0, 0.40)',
  danger: 'rgba(209, 0, 29, 1)',
  buttonExcluir: '#FF0000',
  buttonExcluir40: '#FF000066',
  secondary: 'rgba(0, 111, 185, 0.08)',
  highlight: '#2D3996',
  success: '#008d4e',
  light: '#FFFFFF',
  dark: '#333333',
  faint: 'rgb(188,188,188)',
  text: 'rgba(0, 0, 0, 0.70)',
  textSecondary: 'rgba(136, 136, 136, 1)',
  imageName: 'rgba(51, 51, 51, 1)',
  textProgress: 'rgba(170, 170, 170, 1)',
  textSuccess: 'rgba(91, 206, 91, 1)',
  textDefault: 'rgba(0, 0, 0, 0.70)',
  line: 'rgba(0,0,0,0.10)',
  alert: '#E6A23C',
  alertBackground: '#fffbeb',
  cinzaText: '#6A7282',
} as const;

/** The brand colour of a host that names none. */
export const DEFAULT_PRIMARY = '#1B8BD9';

/** A colour of six digits with the given opacity, in percent. */
export function applyAlpha(color: string, percent: number): string {
  const digits = Math.round((percent * 255) / 100).toString(16);
  return `${color}${digits.toUpperCase().padStart(2, '0')}`;
}
