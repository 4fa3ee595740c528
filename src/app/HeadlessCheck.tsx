import { ProviderApp } from './ProviderApp';

/** The main root. Draws nothing when the phone starts the application without a user interface. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  return isHeadless ? null : <ProviderApp />;
}
