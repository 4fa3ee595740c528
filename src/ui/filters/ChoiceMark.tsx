import { useSelector } from '../../core/store';
import { SvgIcon, type SymbolName } from '../icons';
import { getColors, getCorPrimariaAplicacao } from '../theme';

const drawings = {
  radio: ['radio_button_unchecked', 'radio_button_checked'],
  checkbox: ['check_box_outline_blank', 'check_box'],
} as const satisfies Record<string, readonly [empty: SymbolName, chosen: SymbolName]>;

/** The box or circle of an option. Hidden from screen readers, because the row has the same state. */
export function ChoiceMark({ type, checked }: { type: keyof typeof drawings; checked: boolean }) {
  const primary = useSelector(getCorPrimariaAplicacao);
  return <SvgIcon name={drawings[type][Number(checked)]} fill={checked ? primary : getColors().cinza88} />;
}
