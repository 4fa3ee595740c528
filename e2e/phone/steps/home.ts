import assert from 'node:assert/strict';
import type { Steps } from '../journey.ts';
import { signIn } from '../member.ts';
import type { Phone } from '../phone.ts';

/** The distance that a header keeps from the upper edge, under the phone's clock. */
const headerTops = ({ application }: Phone) =>
  application.screen.views().flatMap(({ props }) => (props.paddingHorizontal === 15 ? (props.paddingTop ?? []) : []));

const scrolled = {
  contentOffset: { x: 0, y: 40 },
  contentSize: { width: 390, height: 2000 },
  layoutMeasurement: { width: 390, height: 700 },
  zoomScale: 1,
};

export const steps: Steps = {
  'a member reads the feed after a restart, and opens a bill from it': async (phone) => {
    await signIn(phone);
    await phone.start();
    await phone.tap('Ativar notificações');
    await phone.see('Avisos');
    await phone.wait(1000);
    // At this start the feed is the first screen, and it is drawn before the fingerprint sensor has answered.
    await phone.start();
    await phone.see('Olá, Marina.');
    await phone.see('Você possui 4 tarefas pendentes');
    await phone.see('Marcar consulta');
    await phone.see(/^Entre com a biometria/);
    await phone.see('Total de copart.:');
    await phone.see('Últimas solicitações');
    await phone.see('Contrato: Sem contrato');
    await phone.tap('VER FATURA');
    await phone.see('O que está sendo cobrado');
  },

  'a row answers after a finger has caught the gliding list and was then taken by the system': async (phone) => {
    await signIn(phone);
    await phone.tap(/^Serviços/);
    const list = await phone.findNamed('RCTScrollView');
    for (const event of ['onScrollBeginDrag', 'onScrollEndDrag', 'onMomentumScrollBegin', 'onScrollBeginDrag'])
      await phone.fire(list, event, scrolled);
    await phone.tap('Carteirinha');
    await phone.see('Contrato: 0410-778812');
  },

  'the header of a tab stays where it was when the member returns': async (phone) => {
    await signIn(phone);
    await phone.wait(1000);
    const [before] = headerTops(phone);
    await phone.tap(/^Perfil/);
    await phone.wait(1000);
    const seen: unknown[] = [];
    const look = phone.device.clock.after(5, () => void seen.push(...headerTops(phone)), true);
    await phone.tap(/^Início/);
    phone.device.clock.cancel(look);
    assert.deepEqual([...new Set(seen)], [before]);
  },
};
