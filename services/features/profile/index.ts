import type { Feature, Shared } from '../../server/feature.ts';
import { documentShelf } from '../billing/documents.ts';
import { chatRoutes } from './chat.ts';
import { configuration } from './configuration.ts';
import { contactsRoute } from './contacts.ts';
import { passwordRoute } from './password.ts';
import { planRoute } from './plan.ts';

export function profileFeature({ accounts, sessions }: Shared): Feature {
  const documents = documentShelf('plano');
  return {
    configuration,
    routes: [passwordRoute(accounts), planRoute(documents), documents.route, contactsRoute, ...chatRoutes(sessions)],
  };
}
