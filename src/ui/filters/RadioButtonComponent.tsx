import { ChoiceList } from './ChoiceList';
import type { OpcaoFiltro } from './records';

interface RadioButtonProps<Opcao> {
  selected?: OpcaoFiltro | null;
  options?: readonly Opcao[];
  title?: string;
  callback: (opcao: Opcao) => void;
  disabled?: boolean;
}

/** A list of options of which one is chosen. */
export function RadioButtonComponent<Opcao extends OpcaoFiltro>({
  selected,
  options = [],
  title,
  callback,
  disabled = false,
}: RadioButtonProps<Opcao>) {
  return (
    <ChoiceList
      type="radio"
      title={title}
      options={options}
      isChecked={({ id }) => Boolean(selected) && selected?.id === id}
      onPress={callback}
      disabled={disabled}
    />
  );
}
