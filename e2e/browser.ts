import { type Browser, type BrowserContext, chromium, type Page } from '@playwright/test';
import type { Services } from '../services/index.ts';

/** Where the application looks for the local services: on 8190, or where `npm start` found the next free port. */
const builtInPorts = '819?';

/** A browser in which the application finds these local services. */
export const launch = (file: string, services: Services): Promise<Browser> =>
  chromium.launch({
    executablePath: file,
    args: [
      `--host-resolver-rules=MAP localhost:${builtInPorts} 127.0.0.1:${services.port}`,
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
    permissions: ['clipboard-read', 'clipboard-write'],
  });

export const systemBars = { top: 47, bottom: 48 };

/** Has the application draw under a notch and system bars, as it does on phones. */
export async function addSystemBars(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets: systemBars });
}
