/*
 * Builds the notifications feature around one inbox, which its routes and its control section
 * share, while the devices come from the server's shared state.
 */
import type { Feature, Shared } from '../../server/feature.ts';
import { configuration } from './configuration.ts';
import { makeInbox } from './inbox.ts';
import { messageSection, registrationRoute } from './push.ts';

export function notificationsFeature({ devices }: Shared): Feature {
  const inbox = makeInbox();
  return {
    configuration,
    routes: [...inbox.routes, registrationRoute(devices)],
    control: [messageSection(devices, inbox)],
    attach: (server) => devices.attach(server),
  };
}
