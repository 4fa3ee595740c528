/*
 * Shows a fixed list of options as boxes to tick and passes the chosen ones on as a list of whole
 * options. A press goes through ChoiceList to `toggle`, which works out the next list from the
 * present value, so the component has no state of its own. A notice replaces an empty list.
 */
import type { Option } from '../types';
import { IconCheckboxOff, IconCheckboxOn, useColors } from '../ui';
import { ChoiceList, NoOptions } from './ChoiceList';
import { AlertRow, ErrorRow } from './Messages';
import { TitledField } from './TitledField';
import type { ChoiceFieldProps } from './types';

/** Any number of options out of a fixed list. */
export function CheckboxComponent(props: ChoiceFieldProps) {
  const { component, idForm, disabled, onChange } = props;
  const { primary, dark40 } = useColors(idForm);
  const { currentValue, sourceValues } = component.data ?? {};
  const chosen: Option[] = Array.isArray(currentValue) ? currentValue : [];
  const isChosen = ({ value }: Option) => chosen.some((option) => option.value === value);

  const toggle = (option: Option) => {
    const rest = chosen.filter(({ value }) => value !== option.value);
    const next = isChosen(option) ? rest : [...chosen, option];
    // With A and B chosen, a press on A gives [B]; a press on B then gives '' instead of an empty
    // list, and '' reads back as nothing chosen.
    onChange(next.length > 0 ? next : '');
  };

  return (
    <TitledField {...props}>
      {Array.isArray(sourceValues) && sourceValues.length > 0 ? (
        <ChoiceList
          {...props}
          options={sourceValues}
          role="checkbox"
          isChosen={isChosen}
          mark={(ticked) =>
            ticked ? <IconCheckboxOn fill={disabled ? dark40 : primary} /> : <IconCheckboxOff fill={dark40} />
          }
          onChoose={toggle}
        />
      ) : (
        <NoOptions {...props} />
      )}
      <ErrorRow {...props} />
      <AlertRow {...props} />
    </TitledField>
  );
}
