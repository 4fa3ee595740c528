import { call, delay } from 'redux-saga/effects';
import { fetchCartaoVirtual, fetchConfigCartaoVirtual } from '../../card/worker';
import { cacheImgStorage } from '../../core/config/imageCache';
import type { Beneficiario } from '../types';

const PAUSE_MS = 100;

const getLogo = ({ cartao }: Beneficiario) => cartao?.cartaoRavinel?.urlLogoParceiroVerso;

/** The partners' logos on the back of the cards. */
export const getLogosParceiros = (beneficiarios: Beneficiario[]) =>
  beneficiarios.flatMap((beneficiario) => getLogo(beneficiario) ?? []);

/** Keeps the partners' logos on the device, one after the other. */
export function* cacheLogosParceiros(beneficiarios: Beneficiario[]) {
  for (const logo of getLogosParceiros(beneficiarios)) {
    yield call(cacheImgStorage, logo);
    yield delay(PAUSE_MS);
  }
}

/** Has everybody's card ready before it is opened, perhaps without a connection. */
export function* prefetchCards(beneficiarios: Beneficiario[]) {
  const modelos = beneficiarios.flatMap(({ cartao }) => (cartao ? [cartao.modeloCartao] : []));
  yield* fetchCartaoVirtual({ payload: { modelos } });
  yield* fetchConfigCartaoVirtual();
}
