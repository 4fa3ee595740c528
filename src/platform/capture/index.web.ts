import type { Capture } from './types';

const SCALE = 2;

async function draw(element: HTMLElement, onclone?: (copy: Document, element: HTMLElement) => void) {
  // A script of its own, which the start doesn't have to read.
  const { default: html2canvas } = await import('html2canvas-pro');
  return html2canvas(element, { backgroundColor: null, useCORS: true, logging: false, scale: SCALE, onclone });
}

/** A web page's frame can't be read, so its HTML is drawn again in a frame that can, and that must run no scripts. */
async function drawPage({ srcdoc, clientWidth, clientHeight }: HTMLIFrameElement) {
  const frame = document.createElement('iframe');
  frame.sandbox.add('allow-same-origin');
  // Each script that is left would be reported as blocked.
  frame.srcdoc = srcdoc.replace(/<script\b[\s\S]*?<\/script>/gi, '');
  frame.inert = true;
  frame.style.cssText = `position: fixed; left: -200vw; top: 0; border: 0; width: ${clientWidth}px; height: ${clientHeight}px`;
  try {
    await new Promise((resolve) => {
      frame.onload = resolve;
      document.body.append(frame);
    });
    const page = frame.contentDocument?.documentElement;
    if (!page) throw new Error('The page cannot be read.');
    // A canvas would lose its content with the frame that made it.
    const picture = new Image();
    picture.src = (await draw(page)).toDataURL('image/png');
    await picture.decode();
    return picture;
  } finally {
    frame.remove();
  }
}

export const capture: Capture = {
  png: async ({ current }) => {
    const view: unknown = current;
    if (!(view instanceof HTMLElement)) throw new Error('The view is not on the screen.');
    const pages = await Promise.all([...view.querySelectorAll('iframe')].map(drawPage));
    const picture = await draw(view, (copy, element) => {
      element.querySelectorAll('iframe').forEach((frame, index) => {
        pages[index].style.cssText = 'width: 100%; height: 100%';
        frame.replaceWith(pages[index]);
      });
      // Alone in the page, so that no view around it scales it down.
      Object.assign(element.style, { width: `${view.offsetWidth}px`, height: `${view.offsetHeight}px` });
      copy.body.replaceChildren(element);
    });
    return picture.toDataURL('image/png');
  },
  // A data address leaves nothing behind.
  release: () => {},
};
