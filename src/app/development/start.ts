import type { ComponentType } from 'react';

/** Opens the pages for trying things, in the browser: http://NAME.localhost:PORT/#desenvolvimento */
const isDevelopmentAddress = () => Boolean(globalThis.location?.hash?.startsWith('#desenvolvimento'));

/** The root component: the development pages at their own address, otherwise the application. */
export function chooseRoot(application: ComponentType): ComponentType {
  const atStart = isDevelopmentAddress();
  globalThis.addEventListener?.('hashchange', () => {
    if (isDevelopmentAddress() !== atStart) globalThis.location.reload();
  });
  return atStart ? (require('./DevelopmentApp') as typeof import('./DevelopmentApp')).DevelopmentApp : application;
}
