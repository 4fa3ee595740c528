import { call, delay, race } from 'redux-saga/effects';
import { fetchCartaoVirtual, fetchConfigCartaoVirtual } from '../../card/worker';
import { cacheImgStorage } from '../../core/config/imageCache';
import type { Beneficiario } from '../../core/member/types';

const PAUSE_MS = 100;
/** A login by a link waits until the logos are loaded, but no longer than this for each. A later logo is kept too. */
const LOGO_MS = 2000;

/** Keeps the partners' logos, which stand on the back of the cards, on the device, one after the other. */
export function* cacheLogosParceiros(beneficiarios: Beneficiario[]) {
  for (const { cartao } of beneficiarios) {
    const logo = cartao?.cartaoRavinel?.urlLogoParceiroVerso;
    if (!logo) continue;
    yield race([call(cacheImgStorage, logo), delay(LOGO_MS)]);
    yield delay(PAUSE_MS);
  }
}

/** Loads everybody's card in advance, so that it opens without a connection too. */
export function* prefetchCards(beneficiarios: Beneficiario[]) {
  const modelos = beneficiarios.flatMap(({ cartao }) => (cartao ? [cartao.modeloCartao] : []));
  yield* fetchCartaoVirtual({ payload: { modelos } });
  yield* fetchConfigCartaoVirtual();
}
