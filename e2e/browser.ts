import { type Browser, type BrowserContext, chromium, type Page } from '@playwright/test';
import type { Services } from '../services/index.ts';
import { setTextSize } from './textSize.ts';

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

export interface Phone {
  width: number;
  height: number;
  /** How many times larger than normal the phone's settings make texts. */
  textSize: number;
}

export const usualPhone: Phone = { width: 390, height: 844, textSize: 1 };

export async function newPhone(browser: Browser, { textSize, ...viewport } = usualPhone): Promise<BrowserContext> {
  const context = await browser.newContext({
    viewport,
    hasTouch: true,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    permissions: ['clipboard-read', 'clipboard-write'],
  });
  // Journeys press a control as soon as it is there.
  await context.addInitScript('answersAtOnce = true');
  if (textSize !== 1) await setTextSize(context, textSize);
  return context;
}

export const systemBars = { top: 47, bottom: 48 };

/** Has the application draw under a notch and system bars, as it does on phones. */
export async function addSystemBars(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets: systemBars });
}
