import type { Stop } from './stops.ts';

/** What is in front of the member. */
export interface Sight {
  texts: string[];
  /** The buttons' labels, or their texts if they have no label. */
  buttons: string[];
  roles: string[];
  testIds: string[];
  selectedTab: string;
  /** How many addresses the application has opened in the phone's browser. */
  departures: number;
}

/** How the tour handles a browser or a phone. */
export interface Hand {
  tap(name: string): Promise<void>;
  tapTab(name: string): Promise<void>;
  /** Waits for a sight that fits while no request is on its way. */
  until(what: string, fits: (sight: Sight) => boolean): Promise<Sight>;
}

/** Shown by a banner or a box of the home feed instead of the error view. */
const failure = /Toque para recarregar/;

function faultOf({ texts, roles, testIds }: Sight) {
  if (texts.some((text) => text.endsWith('Page!'))) return 'the placeholder';
  if (roles.includes('alertdialog')) return 'an alert';
  const hasErrorView = testIds.some((id) => /^feedback-(error|internet)$/.test(id));
  if (hasErrorView || texts.some((text) => failure.test(text))) return 'an error view';
}

const isLoading = ({ roles }: Sight) => roles.includes('progressbar');

const offers = ({ buttons }: Sight, { stops }: Stop) => stops.every(({ name }) => buttons.includes(name));

/** Waits until a stop has loaded, and fails if it shows anything else than its content. */
async function arrive(hand: Hand, stop: Stop, isThere: (sight: Sight) => boolean) {
  const hasLoaded = (sight: Sight) => isThere(sight) && offers(sight, stop) && !isLoading(sight);
  const sight = await hand.until(`"${stop.name}"`, (sight) => Boolean(faultOf(sight)) || hasLoaded(sight));
  const fault = faultOf(sight);
  if (fault) throw new Error(`"${stop.name}" shows ${fault}: ${sight.texts.join(' | ')}`);
  return sight;
}

async function goBack(hand: Hand, stop: Stop, { buttons }: Sight, [tab, ...groups]: Stop[]) {
  if (stop.isBare) {
    await hand.tapTab(tab.name);
    for (const { name } of groups) await hand.tap(name);
    return;
  }
  const control = ['Voltar', 'Fechar'].find((name) => buttons.includes(name));
  if (!control) throw new Error(`"${stop.name}" has no way back, only: ${buttons.join(' | ')}`);
  await hand.tap(control);
}

/** Opens each stop of the screen at the end of this way, and comes back to it. */
async function visitAll(hand: Hand, way: Stop[], first: Sight) {
  const origin = way[way.length - 1];
  const isAtOrigin = (sight: Sight) => first.buttons.every((name) => sight.buttons.includes(name));
  let before = first;
  const hasDeparted = ({ departures }: Sight) => departures > before.departures;
  for (const stop of origin.stops) {
    await hand.tap(stop.name);
    const sight = await arrive(hand, stop, stop.isOutside ? hasDeparted : (sight) => !isAtOrigin(sight));
    await visitAll(hand, [...way, stop], sight);
    if (!stop.isOutside) await goBack(hand, stop, sight, way);
    before = await arrive(hand, origin, isAtOrigin);
  }
}

/** Takes a member who is at the tabs through these and everything in them. */
export async function walk(hand: Hand, tabs: Stop[]) {
  for (const tab of tabs) {
    await hand.tapTab(tab.name);
    const sight = await arrive(hand, tab, ({ selectedTab }) => selectedTab.includes(tab.name));
    await visitAll(hand, [tab], sight);
  }
}
