import type { RootState } from '../../core/store';

export interface Step {
  step: number;
  name: string;
}

interface BreadcrumbsState {
  options: Step[];
}

const initialState: BreadcrumbsState = { options: [] };

export const initOptions = (options: Step[]) => ({ type: 'BREADCRUMBS:INIT_OPTIONS', payload: { options } }) as const;
/** Here `step` is the index in the trail, not the number that the step itself has. */
export const updateOption = (option: Step) => ({ type: 'BREADCRUMBS:UPDATE_OPTION', payload: { option } }) as const;

type BreadcrumbsAction = ReturnType<typeof initOptions | typeof updateOption>;

export function breadcrumbsReducer(state = initialState, action: BreadcrumbsAction): BreadcrumbsState {
  switch (action.type) {
    case 'BREADCRUMBS:INIT_OPTIONS':
      return { options: action.payload.options };
    case 'BREADCRUMBS:UPDATE_OPTION': {
      const { step, name } = action.payload.option;
      return { options: state.options.map((option, position) => (position === step ? { ...option, name } : option)) };
    }
    default:
      return state;
  }
}

export const getOptions = (state: RootState) => state.breadcrumbs.options;
