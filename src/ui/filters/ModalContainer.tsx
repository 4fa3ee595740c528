import { FilterCard } from './FilterCard';
import { renewOpcoes } from './history';
import type { FiltroCallback, FiltroComponent } from './records';
import { renderFiltroComponent } from './renderFiltroComponent';
import { updateFiltroComponent } from './selection';
import { useWorkingCopy } from './useWorkingCopy';

interface ModalContainerProps {
  visible: boolean;
  title: string;
  component: FiltroComponent;
  /** Called with the new choice when it is applied. */
  callback: FiltroCallback;
  closeModal: () => void;
  exibeValorPadrao?: boolean;
  idFuncionalidade?: string | null;
}

/** One filter in a card. Ticks are applied with "APLICAR", any other choice at once. */
export function ModalContainer({
  visible,
  title,
  component,
  callback,
  closeModal,
  exibeValorPadrao,
  idFuncionalidade,
}: ModalContainerProps) {
  const { id, tipo } = component;
  const [selecionado, edit] = useWorkingCopy(component.selecionado);
  const waits = tipo === 'checkbox';
  const tick: FiltroCallback = (_, escolhidos) => edit(() => escolhidos);
  const [copia] = renewOpcoes(updateFiltroComponent(id, selecionado, [component]), [component]);

  const content = renderFiltroComponent(
    { ...copia, titulo: '' },
    { callback: waits ? tick : callback, exibirValorPadrao: exibeValorPadrao, idFuncionalidade },
  );

  return (
    <FilterCard
      visible={visible}
      title={title}
      closeModal={closeModal}
      onApply={waits ? () => callback(id, selecionado) : undefined}
      // The list of people scrolls itself, so that the headers of the contracts stay visible.
      ownScroll={tipo === 'beneficiario'}
    >
      {content}
    </FilterCard>
  );
}
