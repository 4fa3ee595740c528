import type { Accounts } from '../accounts.ts';
import type { Feature, Route } from '../route.ts';
import type { Sessions } from '../sessions.ts';
import type { Message } from '../types.ts';
import { accessFeature } from './access.ts';
import { bannersFeature } from './banners.ts';
import { biometricsFeature } from './biometrics.ts';
import { cardsFeature } from './cards.ts';
import { familyFeature } from './family.ts';
import { filesFeature } from './files.ts';
import { formsFeature } from './forms.ts';
import { magicLinkFeature } from './magicLink.ts';
import { pushFeature } from './push.ts';
import { recordsFeature } from './records.ts';
import { recoveryFeature } from './recovery.ts';
import { sandboxFeature } from './sandbox.ts';
import { setupRoutes } from './setup.ts';
import { termsFeature } from './terms.ts';

/** What the features of one server share. */
export interface Shared {
  sessions: Sessions;
  accounts: Accounts;
  /** Sends somebody a text message or an e-mail. */
  send: (message: Message) => void;
}

/** Each is made afresh for every server, so that what it remembers stays there. Add a new feature here. */
const makers: ((shared: Shared) => Feature)[] = [
  accessFeature,
  recoveryFeature,
  biometricsFeature,
  magicLinkFeature,
  cardsFeature,
  pushFeature,
  sandboxFeature,
  bannersFeature,
  termsFeature,
  recordsFeature,
  familyFeature,
  formsFeature,
  filesFeature,
];

export function featureRoutes(shared: Shared): Route[] {
  const features = makers.map((make) => make(shared));
  return [...setupRoutes(features), ...features.flatMap(({ routes }) => routes)];
}
