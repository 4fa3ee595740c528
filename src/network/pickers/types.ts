import type { ComponentType } from 'react';
import type { Beneficiario } from '../../core/member/types';
import type { Talvez, Textos } from '../../core/types';
import type { PickerRoute } from '../routes';
import type { BuscaRedeAction } from '../state';
import type { ParametrosRede, Selecoes } from '../types';

/** What a picker finds when it opens. */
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
  /** Besides the operator. */
  payload: (context: PickerContext) => object;
  label: (option: Option) => string | undefined;
  /** The entry before the server's, which stands for all of them. */
  all?: (context: PickerContext) => Option | undefined;
  choose: (option: Option, context: PickerContext) => BuscaRedeAction;
  /** Without a next picker a choice leads back to the form. */
  next?: (option: Option) => PickerRoute | undefined;
  /** For a picker that gives way to the next one when there is nothing to choose. */
  chooseSole?: (option: Option) => BuscaRedeAction;
  /** Where the phone's position is offered: the text that then heads the list. */
  besideLocation?: (context: PickerContext) => string | undefined;
  /** Whether an option is the one that the search holds now. */
  isHeld?: (option: Option, regiao: Selecoes['regiao']) => boolean;
  empty: { titulo: string; mensagem: string };
  rendering?: { updateCellsBatchingPeriod: number; removeClippedSubviews: boolean };
  List?: ComponentType<OptionsProps<Option>>;
  Skeleton?: ComponentType;
}
