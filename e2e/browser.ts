import { type Browser, type BrowserContext, chromium } from '@playwright/test';
import type { Services } from '../services/index.ts';

/** Where an exported build looks for the local services. */
const builtInPort = 8190;

/** A browser in which the exported build finds these local services. */
export const launch = (file: string, services: Services): Promise<Browser> =>
  chromium.launch({
    executablePath: file,
    args: [
      `--host-resolver-rules=MAP localhost:${builtInPort} localhost:${services.port}`,
      '--disable-background-networking',
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
    ],
  });

export const newPhone = (browser: Browser): Promise<BrowserContext> =>
  browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
  });
