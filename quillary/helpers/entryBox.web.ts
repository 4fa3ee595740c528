import type { MouseEvent, RefObject } from 'react';

/**
 * For the box around an entry: a press anywhere in it opens the entry. Browsers report a touch once more as a mouse, which
 * would take the focus away again from an entry that has it by then.
 */
export const opens = (entry: RefObject<{ focus(): void } | null>, editable = true) => ({
  onMouseDown: (event: MouseEvent<Element>) => {
    const isOnControl = event.target instanceof Element && event.target.closest('button, input, textarea');
    if (!editable || isOnControl) return;
    event.preventDefault();
    entry.current?.focus();
  },
});

let release = Promise.resolve();

function followPress() {
  release = new Promise((resolve) => {
    // A menu or a drag that the press opens keeps its end for itself.
    for (const end of ['mouseup', 'contextmenu', 'dragend'])
      addEventListener(end, () => resolve(), { capture: true, once: true });
  });
}
addEventListener('mousedown', followPress, true);

/**
 * Browsers take the focus as a press begins, and lose the press if what is pressed moves before it is released. The click
 * comes after `run`, so a button that sends the form meets a field that has been checked.
 */
export const afterPress = (run: () => void) => void release.then(run);
