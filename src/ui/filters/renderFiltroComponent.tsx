/*
 * Turns a filter's data into the control that edits it. For radio, checkbox and contract filters,
 * small wrappers reshape the record with the helpers from `options`, keep back its id and add it
 * again when the control reports a choice. Nothing is stored here: a new choice leaves through
 * `callback`, and the caller has to pass the changed filter in again for `selected` to follow.
 */
import { View } from 'react-native';
import { BeneficiarioFiltroComponent } from './BeneficiarioFiltroComponent';
import { CheckboxComponent } from './CheckboxComponent';
import { FilterTitle } from './FilterTitle';
import { FiltroPeriodo, type FiltroPeriodoProps } from './FiltroPeriodo';
import { mapValuesCheckboxFiltro, mapValuesRadioFiltro, mapValuesRadioSemFiltroPadrao } from './options';
import { RadioButtonComponent } from './RadioButtonComponent';
import {
  EnumRadioFiltroComponent,
  type FiltroCallback,
  type FiltroComponent,
  type FiltroLista,
  type FiltroRadio,
  type OpcaoFiltro,
} from './records';

interface RadioFiltroProps extends FiltroRadio {
  /** Adds the option "Padrão", which means that nothing is chosen. */
  exibirValorPadrao?: boolean;
  callback: FiltroCallback<OpcaoFiltro | null>;
}

function RadioFiltroComponent({ exibirValorPadrao, callback, ...filtro }: RadioFiltroProps) {
  // With "Padrão" on offer, a missing choice is shown as that option. Without it, `selected` stays
  // null or undefined.
  const { id, ...list } = exibirValorPadrao ? mapValuesRadioFiltro(filtro) : mapValuesRadioSemFiltroPadrao(filtro);
  // "Padrão" exists only on screen. It goes out as null, so that `isSelectedFiltro` doesn't count
  // the filter as in use.
  const choose = (opcao: OpcaoFiltro) => callback(id, opcao.id === EnumRadioFiltroComponent.vazio ? null : opcao);
  return <RadioButtonComponent {...list} callback={choose} />;
}

interface CheckboxFiltroProps extends FiltroLista {
  callback: FiltroCallback<OpcaoFiltro[]>;
}

function CheckboxFiltroComponent({ callback, ...filtro }: CheckboxFiltroProps) {
  const { id, ...list } = mapValuesCheckboxFiltro(filtro);
  return <CheckboxComponent {...list} callback={(opcoes) => callback(id, opcoes)} />;
}

/**
 * Boxes for the member's contracts. A filter may start with the records without a contract. There is no box for these,
 * so the first tick replaces them.
 */
const ContratoFiltroComponent = ({ selecionado, ...filtro }: CheckboxFiltroProps) => (
  <CheckboxFiltroComponent {...filtro} selecionado={selecionado?.filter(({ valor }) => valor !== null)} />
);

interface FiltroPorPeriodoProps extends Pick<FiltroPeriodoProps, 'filtroAtivo' | 'onSelectDate'> {
  title?: string;
}

/** The strip of periods among the other filters. */
const FiltroPorPeriodo = ({ title, ...strip }: FiltroPorPeriodoProps) => (
  <View>
    <FilterTitle title={title} style={{ paddingBottom: 0 }} />
    <FiltroPeriodo {...strip} />
  </View>
);

interface RenderFiltroOptions {
  /** Called with every new choice. */
  callback: FiltroCallback;
  /**
   * Reaches only the family group.
   */
  idFuncionalidade?: string | null;
  exibirValorPadrao?: boolean;
}

/** Draws the control of a filter: its options, a period strip or the family group. */
export function renderFiltroComponent(
  filtro: FiltroComponent,
  { callback, idFuncionalidade, exibirValorPadrao }: RenderFiltroOptions,
) {
  // The filter's id is the key, so that React keeps a control's state with its filter if the order
  // changes. Ids must therefore differ within a list.
  switch (filtro.tipo) {
    case 'radio':
      return (
        <RadioFiltroComponent
          {...filtro}
          key={filtro.id}
          callback={callback}
          exibirValorPadrao={Boolean(exibirValorPadrao)}
        />
      );
    // The strip isn't given the filter's id, so the id is added here to the period it reports.
    case 'periodo':
      return (
        <FiltroPorPeriodo
          key={filtro.id}
          title={filtro.titulo}
          filtroAtivo={filtro.selecionado}
          onSelectDate={(periodo) => callback(filtro.id, periodo)}
        />
      );
    case 'checkbox':
      return <CheckboxFiltroComponent {...filtro} key={filtro.id} callback={callback} />;
    case 'beneficiario':
      return (
        <BeneficiarioFiltroComponent
          {...filtro}
          key={filtro.id}
          callback={callback}
          idFuncionalidade={idFuncionalidade}
        />
      );
    // Only entries whose `valor` is exactly null are taken out; one with an undefined `valor`
    // stays.
    case 'contrato':
      return <ContratoFiltroComponent {...filtro} key={filtro.id} callback={callback} />;
    // The types allow no other `tipo`, so only data that breaks them gets here, and it draws
    // nothing.
    default:
      return null;
  }
}
