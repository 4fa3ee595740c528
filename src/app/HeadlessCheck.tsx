import { startsHeadless } from '../platform/start';
import { ProviderApp } from './ProviderApp';

/** The main root. Draws nothing when the phone starts the application without a user interface. */
export function HeadlessCheck({ isHeadless = startsHeadless() }: { isHeadless?: boolean }) {
  return isHeadless ? null : <ProviderApp />;
}
