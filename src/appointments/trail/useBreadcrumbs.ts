import { useMemo } from 'react';
import { useDispatch } from '../../core/store';
import { initOptions, type Step, updateOption } from './slice';

export function useBreadcrumbs() {
  const dispatch = useDispatch();
  return useMemo(
    () => ({
      init: (options: Step[]) => void dispatch(initOptions(options)),
      updateOption: (option: Step) => void dispatch(updateOption(option)),
    }),
    [dispatch],
  );
}
