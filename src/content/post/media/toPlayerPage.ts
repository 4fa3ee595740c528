import { appInfo } from '../../../core/http';

const around = '(\\s*</?(html|body|p|div|figure|center|span|script)\\b[^>]*>)*\\s*';
const isPlayerAlone = new RegExp(`^${around}<iframe[^>]*>[^<]*</iframe>${around}$`, 'i');

const fillFrame = `<!DOCTYPE html><meta name="viewport" content="width=device-width"><style>
iframe { position: fixed; top: 0; left: 0; width: 100% !important; height: 100% !important; border: 0 }</style>`;

/**
 * The page for an operator's embedded player. Large video sites refuse to play in a page without an address, and give
 * their players a fixed size. The user name in the address keeps Android from taking the page for a site that may use
 * the camera, the microphone and the position; other sites don't get to see it.
 */
export const toPlayerPage = (embed: string) => ({
  html: isPlayerAlone.test(embed) ? fillFrame + embed : embed,
  baseUrl: `https://player@${appInfo.bundleId}`,
});
