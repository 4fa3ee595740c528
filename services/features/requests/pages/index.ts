/*
 * Puts the request pages together as one feature, giving the history and chatbot routes the same
 * Talks, so that a conversation kept by one can be found by the other.
 */
import type { Feature, Shared } from '../../../server/feature.ts';
import { chatbotRoutes } from './chatbot.ts';
import { configuration } from './configuration.ts';
import { historyRoutes } from './history.ts';
import { operatorPageRoutes } from './operatorPage.ts';
import { Talks } from './talks.ts';

export function requestPagesFeature(shared: Shared): Feature {
  const talks = new Talks(shared.requests);
  const routes = [...historyRoutes(shared, talks), ...chatbotRoutes(shared, talks), ...operatorPageRoutes(shared)];
  return { configuration, routes };
}
