import { findMember } from '../../../services/data/members.ts';
import type { Manner } from '../../../services/server/manners.ts';
import { writeSettingsByHand } from '../../../services/testing/handwritten.ts';
import { type Stop, tours, toursWith } from '../../tour/stops.ts';
import { type Hand, type Sight, walk } from '../../tour/walk.ts';
import type { Steps } from '../journey.ts';
import { sendLogin } from '../member.ts';
import type { Phone } from '../phone.ts';
import { labelOf, roleOf, textOf, type View } from '../views.ts';

const nameOf = (view: View) => labelOf(view) || textOf(view);

const isSelected = ({ props }: View) => Object(props.accessibilityState).selected === true;

function look(phone: Phone): Sight {
  const { screen } = phone.application;
  const views = screen.views();
  return {
    texts: screen.texts(),
    buttons: views.filter((view) => roleOf(view) === 'button').map(nameOf),
    roles: views.map(roleOf),
    testIds: views.map(({ props }) => String(props.testID ?? '')),
    selectedTab: views.filter(isSelected).map(textOf).join(),
    departures: phone.asked(`${phone.linking}.openURL`).length,
  };
}

const chatbotIsReady = JSON.stringify({ command: 'vexo-loading', data: { show: false } });

/** No page really loads here, so each is said to have. */
function loadPages(phone: Phone, loaded: Set<number>) {
  const { screen } = phone.application;
  for (const page of screen.views().filter(({ name, tag }) => name === 'RNCWebView' && !loaded.has(tag))) {
    loaded.add(page.tag);
    const url = String(Object(page.props.newSource).uri);
    screen.fire(page, 'onLoadingStart', { url });
    screen.fire(page, 'onLoadingFinish', { url });
    if (url.includes('/paginas/chatbot')) screen.fire(page, 'onMessage', { url, data: chatbotIsReady });
  }
}

function handOn(phone: Phone): Hand {
  const loaded = new Set<number>();
  return {
    tap: (name) => phone.tap(name),
    // Only the tabs say whether they are selected; iOS calls them buttons. A badge stands before the name.
    tapTab: async (name) => {
      const isTab = (view: View) => 'selected' in Object(view.props.accessibilityState) && textOf(view).endsWith(name);
      await phone.touch(await phone.find(`the tab "${name}"`, isTab));
    },
    until: (what, fits) =>
      phone.until(what, () => {
        loadPages(phone, loaded);
        const sight = look(phone);
        return fits(sight) && sight;
      }),
  };
}

/** Logs in at the installation of the member's operator, and declines its invitations. */
async function signIn(phone: Phone, login: string) {
  const { operator, cpf, senha = '' } = findMember(login);
  phone.device.settings.installation = operator;
  await sendLogin(phone, { login: cpf, password: senha });
  for (;;) {
    await phone.wait(1000);
    if (!look(phone).buttons.includes('Agora não')) return;
    await phone.tap('Agora não');
  }
}

const step =
  (login: string, tabs: Stop[], manner?: Partial<Manner>): Steps[string] =>
  async (phone, services) => {
    if (manner) await services.press('manners', 'choose', manner);
    else writeSettingsByHand(services);
    await signIn(phone, login);
    await walk(handOn(phone), tabs);
  };

export const steps: Steps = Object.fromEntries(
  tours.map(({ login, tabs }) => [
    `${login} opens what the operator offers, and comes back from each`,
    step(login, tabs),
  ]),
);

const manners: Record<string, Partial<Manner>> = {
  'says with status 404 that there is none, nothing with a success, and titles as numbers': {
    none: 'status',
    successes: 'bare',
    titles: 'numbers',
  },
  'has nothing yet, and says so with status 404': { records: 'none', none: 'status' },
  'has nothing yet, and says why': { records: 'none', none: 'reason' },
  'writes null for what is optional': { gaps: 'null' },
  'writes an empty text for what is optional': { gaps: 'text' },
  'leaves out what is optional': { gaps: 'absent' },
};

/** On one phone, since the answers are read alike on both. */
export const androidSteps: Steps = Object.fromEntries(
  Object.entries(manners).flatMap(([description, manner]) =>
    toursWith(manner.gaps ?? 'filled').map(({ login, tabs }) => [
      `${login} opens everything while the server ${description}`,
      step(login, tabs, manner),
    ]),
  ),
);
