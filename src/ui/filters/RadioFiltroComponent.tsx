import { mapValuesRadioFiltro, mapValuesRadioSemFiltroPadrao } from './options';
import { RadioButtonComponent } from './RadioButtonComponent';
import { EnumRadioFiltroComponent, type FiltroCallback, type FiltroRadio, type OpcaoFiltro } from './records';

interface RadioFiltroProps extends FiltroRadio {
  /** Offers "Padrão", which stands for no choice. */
  exibirValorPadrao?: boolean;
  callback: FiltroCallback<OpcaoFiltro | null>;
}

export function RadioFiltroComponent({ exibirValorPadrao, callback, ...filtro }: RadioFiltroProps) {
  const { id, ...list } = exibirValorPadrao ? mapValuesRadioFiltro(filtro) : mapValuesRadioSemFiltroPadrao(filtro);
  const choose = (opcao: OpcaoFiltro) => callback(id, opcao.id === EnumRadioFiltroComponent.vazio ? null : opcao);
  return <RadioButtonComponent {...list} callback={choose} />;
}
