import type { Server } from 'node:http';
import type { AppointmentStore } from '../features/appointments/store.ts';
import type { Signatures } from '../features/documents/signature.ts';
import type { SavedAnswers } from '../features/forms/data/definition.ts';
import type { Devices } from '../features/notifications/devices.ts';
import type { Requests } from '../features/requests/store.ts';
import type { MeetingStore } from '../features/telecare/meetings.ts';
import type { UrgentStore } from '../features/telecare/queue.ts';
import type { Accounts } from './accounts.ts';
import type { Configuration } from './configuration.ts';
import type { Route } from './route.ts';
import type { Section } from './sections.ts';
import type { Sessions } from './sessions.ts';
import type { Message } from './types.ts';

/** What one feature adds to the services. */
export interface Feature {
  configuration?: Configuration;
  routes?: Route[];
  /** Its sections of the control page. */
  control?: Section[];
  /** Adds something to the server that isn't a route, such as sockets. Returns the function that ends it. */
  attach?: (server: Server) => () => unknown;
}

/** What the features of one server share. */
export interface Shared {
  sessions: Sessions;
  accounts: Accounts;
  requests: Requests;
  appointments: AppointmentStore;
  urgentCare: UrgentStore;
  meetings: MeetingStore;
  /** The devices that take pushed messages. */
  devices: Devices;
  /** The filled forms that the form service keeps. */
  answers: SavedAnswers[];
  /** Signs the addresses of stored files. */
  signatures: Signatures;
  /** Sends somebody a text message or an e-mail. */
  send: (message: Message) => void;
}
