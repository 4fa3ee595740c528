import type { Capture } from './types';

const SCALE = 2;

async function draw(element: HTMLElement, onclone?: (copy: Document, element: HTMLElement) => void) {
  // Imported here, so that start-up doesn't load it.
  const { default: html2canvas } = await import('html2canvas-pro');
  return html2canvas(element, { backgroundColor: null, useCORS: true, logging: false, scale: SCALE, onclone });
}

/**
 * The content of a web page's frame can't be read. So its HTML is drawn again, without scripts, in a frame that can be.
 */
async function drawPage({ srcdoc, clientWidth, clientHeight }: HTMLIFrameElement) {
  const frame = document.createElement('iframe');
  frame.sandbox.add('allow-same-origin');
  // The browser would report each remaining script as blocked.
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
    // An image, because a canvas loses its content once the frame that made it is removed.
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
      // Nothing else stays in the page, because a view around this one could scale it down.
      Object.assign(element.style, { width: `${view.offsetWidth}px`, height: `${view.offsetHeight}px` });
      copy.body.replaceChildren(element);
    });
    return picture.toDataURL('image/png');
  },
  // Nothing to remove: the picture is a data address, not a file.
  release: () => {},
};
