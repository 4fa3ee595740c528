import { call, delay, race } from 'redux-saga/effects';
import { fetchCartaoVirtual, fetchConfigCartaoVirtual } from '../../card/worker';
import { cacheImgStorage } from '../../core/config/imageCache';
import type { Beneficiario } from '../../core/member/types';

const PAUSE_MS = 100;
/** The longest time that a login by a link waits for each logo. Logos that arrive later are stored too. */
const LOGO_MS = 2000;

/** Stores the partners' logos for the back of the cards on the phone, one after the other. */
export function* cacheLogosParceiros(beneficiarios: Beneficiario[]) {
  for (const { cartao } of beneficiarios) {
    const logo = cartao?.cartaoRavinel?.urlLogoParceiroVerso;
    if (!logo) continue;
    yield race([call(cacheImgStorage, logo), delay(LOGO_MS)]);
    yield delay(PAUSE_MS);
  }
}

/** Loads the cards of all people in advance, so that they open without a connection. */
export function* prefetchCards(beneficiarios: Beneficiario[]) {
  const modelos = beneficiarios.flatMap(({ cartao }) => (cartao ? [cartao.modeloCartao] : []));
  yield* fetchCartaoVirtual({ payload: { modelos } });
  yield* fetchConfigCartaoVirtual();
}
