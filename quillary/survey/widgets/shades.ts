import { applyAlpha } from '../../../kelvardi/ui/colors';
import { readable } from '../../ui/readable';

/** A field's colours, all from its accent: the primary colour, or the error colour under an error. */
export const shadesOf = (accent: string) => ({
  accent,
  tint: applyAlpha(accent, 5),
  text: readable(accent),
  hint: readable(accent, 60),
});
