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
  /** Its name in the configuration. */
  route: string;
  /** What the request holds beside the operator. */
  payload: (context: PickerContext) => object;
  label: (option: Option) => string | undefined;
  /** The first entry, which stands for all the others. */
  all?: (context: PickerContext) => Option | undefined;
  choose: (option: Option, context: PickerContext) => BuscaRedeAction;
  /** Without a next picker a choice leads back to the form. */
  next?: (option: Option) => PickerRoute | undefined;
  /** Set if the picker is skipped when it has only one option. */
  chooseSole?: (option: Option) => BuscaRedeAction;
  /** Set if the phone's position is offered too. Gives the heading of the list below that offer. */
  besideLocation?: (context: PickerContext) => string | undefined;
  /** Whether an option is the present choice. */
  isHeld?: (option: Option, regiao: Selecoes['regiao']) => boolean;
  empty: { titulo: string; mensagem: string };
  rendering?: { updateCellsBatchingPeriod: number; removeClippedSubviews: boolean };
  List?: ComponentType<OptionsProps<Option>>;
  Skeleton?: ComponentType;
}
