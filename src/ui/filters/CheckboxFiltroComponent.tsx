import { CheckboxComponent } from './CheckboxComponent';
import { mapValuesCheckboxFiltro } from './options';
import type { FiltroCallback, FiltroLista, OpcaoFiltro } from './records';

interface CheckboxFiltroProps extends FiltroLista {
  callback: FiltroCallback<OpcaoFiltro[]>;
}

export function CheckboxFiltroComponent({ callback, ...filtro }: CheckboxFiltroProps) {
  const { id, ...list } = mapValuesCheckboxFiltro(filtro);
  return <CheckboxComponent {...list} callback={(opcoes) => callback(id, opcoes)} />;
}

/**
 * The member's contracts are ticked in the same way. The records without any have no box here to untick, so they give
 * way to the first contract.
 */
export const ContratoFiltroComponent = ({ selecionado, ...filtro }: CheckboxFiltroProps) => (
  <CheckboxFiltroComponent {...filtro} selecionado={selecionado?.filter(({ valor }) => valor !== null)} />
);
