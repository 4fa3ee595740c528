import type { Ref } from 'react';
import type { Spoken } from '../../../src/platform/screenReader';
import type { Option } from '../../types';

export interface WidgetProps {
  title?: string;
  description?: string;
  primaryColor: string;
  errorColor: string;
  error: boolean;
  /** The stored answer: the last reported one, the question's default or an empty text. */
  currentValue: unknown;
  /** The question's heading, for screen readers. */
  headingRef?: Ref<Spoken>;
}

export interface ChoiceProps<Answer> extends WidgetProps {
  onSelection(answer: Answer): void;
}

export interface OptionsProps<Answer> extends ChoiceProps<Answer> {
  options: Option[];
}
