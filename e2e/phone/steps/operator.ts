import assert from 'node:assert/strict';
import type { Services } from '../../../services/index.ts';
import { deadEnds, slowRoads } from '../fakes/http.ts';
import { keychain } from '../fakes/keychain.ts';
import { storedValues, unreadable } from '../fakes/storage.ts';
import type { Steps } from '../journey.ts';
import { arrive, fillInLogin, logOut, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';
import { switchOn } from './lock.ts';

const QUESTION = /bundleConfig/;

const answerWith = (services: Services, bundleConfiguracao: string) =>
  services.set('bundleConfig', { body: { bundleConfiguracao } });

/** What a first start shows if the operator has entered the wrong application for this installation. */
const mistakes: [what: string, bundle: string, sign: string][] = [
  ["another operator's application", 'com.example.brisalva.operadora', 'Já sou Brisalva'],
  ['one that nobody has', 'com.example.ninguem', 'Erro no carregamento'],
];

/** All that the member reads from the start until the right operator's first screen has been there for a while. */
async function readStart(phone: Phone) {
  const { device, application } = phone;
  const end = device.clock.now + 6000;
  const seen = new Set<string>();
  while (device.clock.now < end) {
    await device.clock.step();
    for (const text of application.screen.texts()) seen.add(text);
  }
  await phone.see('Conhecer como visitante');
  return [...seen].join();
}

/** Nothing is left of the wrong operator, and its configuration's version wasn't sent for the right one's. */
function checkOperator(phone: Phone, { operators: [right, wrong], received }: Services) {
  assert.ok(phone.application.screen.texts().includes('Entrar'));
  assert.doesNotMatch([...storedValues(phone.device).values()].join(), /brisalva|#5B2A86|ninguem/i);
  const isMixed = ({ bundle, versao, configVersao }: Record<string, string>) =>
    bundle === right.aplicacao.bundle && [versao, configVersao].includes(wrong.aplicacao.versaoConfiguracao);
  assert.ok(!received().some(({ query }) => isMixed(query)));
}

const corrections: Steps = Object.fromEntries(
  mistakes.map(([what, bundle, sign]): [string, Steps[string]] => [
    `${what} at the first start is gone at the next, once its operator has corrected it`,
    async (phone, services) => {
      answerWith(services, bundle);
      await phone.start();
      await phone.see(sign);
      await phone.wait(3000);
      services.reset();
      slowRoads(phone.device).push(QUESTION);
      await phone.start();
      phone.device.clock.after(3000, () => slowRoads(phone.device).pop());
      assert.doesNotMatch(await readStart(phone), /Erro/);
      checkOperator(phone, services);
    },
  ]),
);

export const steps: Steps = {
  ...corrections,

  'after the correction, the retry of the error view finds the right operator': async (phone, services) => {
    answerWith(services, 'com.example.ninguem');
    await phone.start();
    await phone.see('Erro no carregamento');
    await phone.wait(3000);
    await phone.tap('TENTAR NOVAMENTE');
    await phone.wait(3000);
    services.reset();
    await phone.tap('TENTAR NOVAMENTE');
    await phone.see('Conhecer como visitante');
    await phone.wait(3000);
    checkOperator(phone, services);
  },

  'a visitor keeps the operator, without a loading view, whatever comes in place of an answer': async (
    phone,
    services,
  ) => {
    await phone.start();
    await phone.see('Conhecer como visitante');
    await phone.wait(3000);
    const troubles = ['down', 'errorPage', 'brokenJson', { status: 404 }, { body: {} }, { body: '' }] as const;
    for (const trouble of troubles) {
      services.set('bundleConfig', trouble);
      await phone.start();
      assert.doesNotMatch(await readStart(phone), /Erro|Carregando/);
    }
    assert.equal(services.received('bundleConfig').length, 1 + troubles.length);
    assert.equal(services.received('setup').length, 2 + troubles.length);
    deadEnds(phone.device).push(QUESTION);
    await phone.start();
    assert.doesNotMatch(await readStart(phone), /Erro|Carregando/);
  },

  'a slow answer that only confirms the operator leaves what a visitor types': async (phone) => {
    await phone.start();
    await phone.see('Conhecer como visitante');
    await phone.wait(3000);
    slowRoads(phone.device).push(QUESTION);
    await phone.start();
    await phone.tap('Entrar');
    await phone.type(/^Carteirinha/, '41010');
    slowRoads(phone.device).pop();
    await phone.wait(3000);
    assert.match(await phone.read(/^Carteirinha/), /41010/);
  },

  'a wrong answer never reaches a member: not at a start, nor late, nor while their session cannot be read': async (
    phone,
    services,
  ) => {
    await signIn(phone);
    answerWith(services, 'com.example.brisalva.operadora');
    await phone.start();
    await arrive(phone);
    assert.equal(services.received('bundleConfig').length, 1);

    for (const isKeyLost of [true, false]) {
      keychain(phone.device).fails = isKeyLost;
      unreadable(phone.device).key = isKeyLost ? '' : 'auth';
      await phone.start();
      await phone.see('Conhecer como visitante');
      await phone.wait(3000);
      phone.takeProblems();
      keychain(phone.device).fails = false;
      unreadable(phone.device).key = '';
      await phone.start();
      await arrive(phone);
    }

    services.reset();
    await logOut(phone);
    await phone.wait(3000);
    answerWith(services, 'com.example.brisalva.operadora');
    slowRoads(phone.device).push(QUESTION);
    await phone.start();
    await fillInLogin(phone);
    await phone.tap('Agora não');
    await arrive(phone);
    slowRoads(phone.device).pop();
    await phone.wait(3000);
    await phone.see('Avisos');
  },

  'a wrong answer does not cost a member who has logged out the login by their finger': async (phone, services) => {
    await switchOn(phone);
    await phone.start();
    await phone.tap('Novo acesso');
    await phone.tap('CONFIRMAR');
    await phone.see('Conhecer como visitante');
    await phone.wait(3000);
    answerWith(services, 'com.example.brisalva.operadora');
    unreadable(phone.device).key = 'root/biometria';
    await phone.start();
    await phone.wait(3000);
    unreadable(phone.device).key = '';
    await phone.start();
    await phone.wait(3000);
    await phone.tap('Acessar meus dados');
    await arrive(phone);
  },
};
