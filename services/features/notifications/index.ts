import type { Feature } from '../../server/feature.ts';
import { configuration } from './configuration.ts';
import { Devices } from './devices.ts';
import { makeInbox } from './inbox.ts';
import { callSection, messageSection, registrationRoute } from './push.ts';

export function notificationsFeature(): Feature {
  const devices = new Devices();
  const inbox = makeInbox();
  return {
    configuration,
    routes: [...inbox.routes, registrationRoute(devices)],
    control: [messageSection(devices, inbox), callSection(devices)],
    attach: (server) => devices.attach(server),
  };
}
