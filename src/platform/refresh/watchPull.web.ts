/** How far a finger has to move before its direction is clear. */
const SLOP = 6;

interface PullListener {
  onPull(distance: number): void;
  /** The distance is 0 if the system has cancelled the gesture. */
  onRelease(distance: number): void;
}

const pointOf = (event: MouseEvent | TouchEvent) => ('touches' in event ? event.touches[0] : event);

/** Reports when a finger or the mouse drags the scroll view in `area` down from its top. Stops when `signal` aborts. */
export function watchPull(area: HTMLElement, { onPull, onRelease }: PullListener, signal: AbortSignal) {
  let origin: { clientX: number; clientY: number } | undefined;
  let distance: number | undefined;
  let hasPulled = false;

  const start = (event: MouseEvent | TouchEvent) => {
    const isOtherButton = 'button' in event && event.button !== 0;
    const isTyping = event.target instanceof Element && event.target.matches('input, textarea');
    const isAtTop = (area.firstElementChild?.scrollTop ?? 0) <= 0;
    hasPulled = false;
    origin = isAtTop && !isOtherButton && !isTyping ? pointOf(event) : undefined;
  };

  const move = (event: MouseEvent | TouchEvent) => {
    if (!origin) return;
    const { clientX, clientY } = pointOf(event);
    const [across, down] = [Math.abs(clientX - origin.clientX), clientY - origin.clientY];
    if (distance === undefined) {
      if (Math.hypot(across, down) < SLOP) return;
      if (down <= across) {
        origin = undefined;
        return;
      }
    }
    if (event.cancelable) event.preventDefault();
    getSelection()?.removeAllRanges();
    distance = Math.max(down, 0);
    onPull(distance);
  };

  const end = (event: Event) => {
    if (distance !== undefined) onRelease(event.type === 'touchcancel' ? 0 : distance);
    hasPulled = distance !== undefined && event.type === 'mouseup';
    origin = distance = undefined;
  };

  /** After a pull with the mouse, its click must not press the row under it. */
  const swallowClick = (event: Event) => {
    if (hasPulled) event.stopPropagation();
    hasPulled = false;
  };

  const options = { signal, capture: true, passive: false };
  area.addEventListener('touchstart', start, { ...options, passive: true });
  area.addEventListener('touchmove', move, options);
  area.addEventListener('touchend', end, options);
  area.addEventListener('touchcancel', end, options);
  area.addEventListener('mousedown', start, options);
  area.addEventListener('dragstart', (event) => origin && event.preventDefault(), options);
  area.addEventListener('click', swallowClick, options);
  window.addEventListener('mousemove', move, options);
  window.addEventListener('mouseup', end, options);
}
