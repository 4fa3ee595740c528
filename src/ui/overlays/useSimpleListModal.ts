import { useCallback } from 'react';
import { type ListModalRow, showSimpleListActionModal } from '../../core/listModal/slice';
import { useDispatch } from '../../core/store';

/** Opens the list of things to choose from. */
export function useSimpleListModal() {
  const dispatch = useDispatch();
  const show = useCallback(
    ({ title, list }: { title: string; list: ListModalRow[] }) => {
      dispatch(showSimpleListActionModal({ title, list }));
    },
    [dispatch],
  );
  return { show };
}
