import { FilterCard } from './FilterCard';
import type { FiltroCallback, FiltroComponent } from './records';
import { renderFiltroComponent } from './renderFiltroComponent';
import { updateFiltroComponent } from './selection';
import { useWorkingCopy } from './useWorkingCopy';

interface ModalContainerProps {
  visible: boolean;
  title: string;
  component: FiltroComponent;
  /** Gets the choice that applies from now on. */
  callback: FiltroCallback;
  closeModal: () => void;
  exibeValorPadrao?: boolean;
  idFuncionalidade?: string | null;
}

/** One filter in a card. Ticks apply with "APLICAR", any other choice at once. */
export function ModalContainer({
  visible,
  title,
  component,
  callback,
  closeModal,
  exibeValorPadrao,
  idFuncionalidade,
}: ModalContainerProps) {
  const [copia, edit] = useWorkingCopy(component);
  const waits = copia.tipo === 'checkbox';
  const tick: FiltroCallback = (id, selecionado) => edit((atual) => updateFiltroComponent(id, selecionado, [atual])[0]);

  const content = renderFiltroComponent(
    { ...copia, titulo: '' },
    { callback: waits ? tick : callback, exibirValorPadrao: exibeValorPadrao, idFuncionalidade },
  );

  return (
    <FilterCard
      visible={visible}
      title={title}
      closeModal={closeModal}
      onApply={waits ? () => callback(copia.id, copia.selecionado) : undefined}
      // The family scrolls by itself, under the headers of its contracts.
      ownScroll={copia.tipo === 'beneficiario'}
    >
      {content}
    </FilterCard>
  );
}
