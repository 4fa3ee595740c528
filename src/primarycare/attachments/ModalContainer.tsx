import { useState } from 'react';
import { FilterCard } from '../../ui/filters/FilterCard';
import { RadioButtonComponent } from '../../ui/filters/RadioButtonComponent';
import type { Opcao } from './types';

interface ModalContainerProps {
  title: string;
  visible: boolean;
  /** The option that is marked at first. Later only taps move the mark, and a cancel doesn't put it back. */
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
