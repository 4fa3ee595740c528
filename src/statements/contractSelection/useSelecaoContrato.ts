import { useCallback } from 'react';
import { useDispatch, useSelector } from '../../core/store';
import { type Escolha, setContratoValue } from './slice';

export function useSelecaoContrato(idFuncionalidade: string) {
  const dispatch = useDispatch();
  return {
    contratoSelecionado: useSelector((state) => state.selecaoContrato[idFuncionalidade]),
    setContrato: useCallback(
      (data: Escolha) => void dispatch(setContratoValue({ idFuncionalidade, data })),
      [dispatch, idFuncionalidade],
    ),
    clearContrato: useCallback(
      () => void dispatch(setContratoValue({ idFuncionalidade })),
      [dispatch, idFuncionalidade],
    ),
  };
}
