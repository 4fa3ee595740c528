/** How far the mouse has to move before its direction is clear. */
const SLOP = 6;

function findRow(element: Element | null): HTMLElement | undefined {
  if (!element) return;
  const isRow = element.scrollWidth > element.clientWidth && getComputedStyle(element).overflowX === 'auto';
  return isRow && element instanceof HTMLElement ? element : findRow(element.parentElement);
}

/** The mouse moves what scrolls sideways, as a finger does. */
export function dragRows(): void {
  let row: HTMLElement | undefined;
  let origin = { x: 0, y: 0, scrollLeft: 0 };
  let isDragging = false;

  const start = ({ button, target, clientX: x, clientY: y }: MouseEvent) => {
    const isOnText = target instanceof Element && target.matches('input, textarea');
    row = button === 0 && !isOnText && target instanceof Element ? findRow(target) : undefined;
    origin = { x, y, scrollLeft: row?.scrollLeft ?? 0 };
  };

  const move = ({ buttons, clientX, clientY }: MouseEvent) => {
    if (!row) return;
    // A menu that the press opened has kept its end for itself.
    if (!buttons) return end();
    const [across, down] = [clientX - origin.x, clientY - origin.y];
    if (!isDragging) {
      if (Math.hypot(across, down) < SLOP) return;
      if (Math.abs(down) >= Math.abs(across)) {
        row = undefined;
        return;
      }
      isDragging = true;
      // Otherwise it would stay on its page.
      row.style.scrollSnapType = 'none';
    }
    getSelection()?.removeAllRanges();
    row.scrollLeft = origin.scrollLeft - across;
  };

  const end = () => {
    if (row) row.style.scrollSnapType = '';
    row = undefined;
    // After the click, which must not press what was dragged.
    setTimeout(() => {
      isDragging = false;
    });
  };

  const swallowClick = (event: Event) => {
    if (!isDragging) return;
    event.preventDefault();
    event.stopPropagation();
  };

  addEventListener('mousedown', start, true);
  addEventListener('mousemove', move, true);
  addEventListener('mouseup', end, true);
  addEventListener('click', swallowClick, true);
  // Otherwise the mouse takes a picture or a link out of the page.
  addEventListener('dragstart', (event) => row && event.preventDefault(), true);
}
