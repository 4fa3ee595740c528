import assert from 'node:assert/strict';
import type { Steps } from '../journey.ts';
import { openService, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';
import { labelOf, roleOf, textOf } from '../views.ts';

/**
 * Checks what a screen reader announces by itself: on iOS the application asks for it, on Android it is in a live
 * region.
 */
async function hear(phone: Phone, text: string) {
  if (phone.device.os === 'android') {
    const isLive = (props: object) => 'accessibilityLiveRegion' in props && props.accessibilityLiveRegion === 'polite';
    await phone.find(`the live region "${text}"`, (view) => isLive(view.props) && textOf(view) === text);
    return;
  }
  const asked = () => phone.asked('AccessibilityManager.announceForAccessibilityWithOptions');
  await phone.until(`the announcement "${text}"`, () => asked().some(([announced]) => announced === text));
  assert.equal(asked().filter(([announced]) => announced === text).length, 1);
}

export const steps: Steps = {
  'a member who listens learns of unread messages, of a copied code and of the turn in the queue': async (
    phone,
    services,
  ) => {
    await services.press('queue', 'enter');
    await signIn(phone);
    const inbox = await phone.find('the inbox', (view) => roleOf(view) !== '' && textOf(view) === '3Avisos');
    const heard = phone.device.os === 'ios' ? 'Avisos, 3 mensagens não lidas, aba 3 de 4' : '';
    // Android reads the texts, with the badge, only if there is no label.
    assert.equal(labelOf(inbox), heard);

    await phone.tap(/^Posição na fila:/);
    await phone.see('120º');
    await services.press('queue', 'move', { position: '1' });
    await hear(phone, 'Você é o próximo!');
    await phone.tap('Fechar');

    await openService(phone, 'Autorizações e solicitações');
    await phone.tap('Autorizações');
    await phone.tap(/^Exames de rotina/);
    await phone.tap('Copiar Senha');
    await hear(phone, 'Senha copiado');
  },
};
