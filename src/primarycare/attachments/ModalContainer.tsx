import { useState } from 'react';
import { FilterCard } from '../../ui/filters/FilterCard';
import { RadioButtonComponent } from '../../ui/filters/RadioButtonComponent';
import type { Opcao } from './types';

interface ModalContainerProps {
  title: string;
  visible: boolean;
  /** Marked at first. From then on the mark follows the taps alone, also past a cancel. */
  selected: Opcao;
  options: Opcao[];
  onSelect: (opcao: Opcao) => void;
  closeModal: () => void;
}

/** One choice that waits for "APLICAR". */
export function ModalContainer({ selected, options, onSelect, ...card }: ModalContainerProps) {
  const [marked, mark] = useState(selected);
  const apply = () => {
    onSelect(marked);
    card.closeModal();
  };
  return (
    <FilterCard {...card} onApply={apply}>
      <RadioButtonComponent selected={marked} options={options} callback={mark} />
    </FilterCard>
  );
}
