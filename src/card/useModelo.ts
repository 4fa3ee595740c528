import { useState } from 'react';
import { useOnReturn } from '../core/hooks/returns';
import { findCartaoVirtual } from '../core/member';
import { getModelosCartaoVirtual } from '../core/member/cardModels';
import { getBeneficiarios } from '../core/member/slice';
import { store, useDispatch, useSelector } from '../core/store';
import { fetchCartaoVirtualSaga } from './slice';
import type { ChaveBeneficiario } from './types';
import { useBeneficiario } from './useBeneficiario';

/** Gives the function that loads the models of everybody's cards. */
export function useFetchModelos() {
  const dispatch = useDispatch();
  return () => {
    const beneficiarios = getBeneficiarios(store.getState()) ?? [];
    dispatch(fetchCartaoVirtualSaga({ modelos: beneficiarios.map(({ cartao }) => cartao?.modeloCartao) }));
  };
}

/**
 * While a person's card has no model, asks for it at each return. What this gives changes once the model is there, but not
 * if a later answer lacks it: an open card stays.
 */
export function useReadyModelo(chave: ChaveBeneficiario) {
  const modeloCartao = useBeneficiario(chave)?.cartao?.modeloCartao;
  const modelo = findCartaoVirtual(useSelector(getModelosCartaoVirtual), modeloCartao);
  const [ready, setReady] = useState(modelo?.modelo);
  if (modelo && modelo.modelo !== ready) setReady(modelo.modelo);
  const fetchModelos = useFetchModelos();
  useOnReturn(() => {
    if (!modelo) fetchModelos();
  });
  return ready;
}
