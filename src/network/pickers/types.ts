import type { ComponentType } from 'react';
import type { Beneficiario } from '../../core/member/types';
import type { Talvez, Textos } from '../../core/types';
import type { PickerRoute } from '../routes';
import type { BuscaRedeAction } from '../state';
import type { ParametrosRede, Selecoes } from '../types';

/** The data that a picker's definition can use. */
export interface PickerContext extends Selecoes {
  beneficiarios: Talvez<Beneficiario[]>;
  parametros: Partial<ParametrosRede>;
  textos: Textos;
}

export interface OptionsProps<Option> {
  picker: PickerDefinition<Option>;
  context: PickerContext;
  options: Option[];
  onChoose: (option: Option) => void;
}

export interface PickerDefinition<Option> {
  title: (context: PickerContext) => string | undefined;
  /** The route's key in the configuration. */
  route: string;
  /** Sent with the request, beside the operator. */
  payload: (context: PickerContext) => object;
  label: (option: Option) => string | undefined;
  /** An additional first entry, which stands for all options. */
  all?: (context: PickerContext) => Option | undefined;
  choose: (option: Option, context: PickerContext) => BuscaRedeAction;
  /** The picker that opens after a choice. Without one the member returns to the form. */
  next?: (option: Option) => PickerRoute | undefined;
  /** Set if a single option is chosen without asking, which skips the picker. */
  chooseSole?: (option: Option) => BuscaRedeAction;
  /** Set if the picker also offers the phone's position. Returns the heading of the options below that offer. */
  besideLocation?: (context: PickerContext) => string | undefined;
  /** Whether this option is chosen at the moment. */
  isHeld?: (option: Option, regiao: Selecoes['regiao']) => boolean;
  empty: { titulo: string; mensagem: string };
  rendering?: { updateCellsBatchingPeriod: number; removeClippedSubviews: boolean };
  List?: ComponentType<OptionsProps<Option>>;
  Skeleton?: ComponentType;
}
