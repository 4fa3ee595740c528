interface Question {
  title: string;
  message?: string;
  options: readonly string[];
  /**
   * The option that Escape, a touch outside and the back gesture choose. Without it, only a button closes the dialog.
   */
  cancelIndex?: number;
}

interface OpenDialog extends Question {
  choose(index: number): void;
}

/** The dialogs that wait for an answer, oldest first. */
export const openDialogs: OpenDialog[] = [];

/** Simulates a system dialog; gives the index of the chosen option. */
export const ask = (question: Question): Promise<number> =>
  new Promise((resolve) => {
    const dialog: OpenDialog = {
      ...question,
      choose: (index) => {
        openDialogs.splice(openDialogs.indexOf(dialog), 1);
        element?.remove();
        resolve(index);
      },
    };
    openDialogs.push(dialog);
    const element = globalThis.document ? draw(dialog) : undefined;
  });

export const fontFamily = 'system-ui, sans-serif';

export function create<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  text: string,
  style: Partial<CSSStyleDeclaration>,
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag);
  element.textContent = text;
  Object.assign(element.style, style);
  return element;
}

function draw(dialog: OpenDialog): HTMLDialogElement {
  const element = create('dialog', '', {
    border: 'none',
    borderRadius: '24px',
    boxSizing: 'border-box',
    color: '#1f1f1f',
    fontFamily,
    margin: 'auto',
    padding: '24px',
    width: 'min(360px, 90vw)',
  });
  element.setAttribute('aria-label', dialog.title);
  element.append(create('h2', dialog.title, { fontSize: '20px', fontWeight: '500', margin: '0 0 12px' }));
  if (dialog.message) {
    element.append(
      create('p', dialog.message, { fontSize: '15px', lineHeight: '1.5', margin: '0 0 12px', whiteSpace: 'pre-line' }),
    );
  }
  dialog.options.forEach((option, index) => {
    const button = create('button', option, {
      background: 'none',
      border: 'none',
      color: '#0b57d0',
      cursor: 'pointer',
      display: 'block',
      font: `500 15px ${fontFamily}`,
      padding: '12px 0',
      textAlign: 'right',
      width: '100%',
    });
    button.type = 'button';
    button.onclick = () => dialog.choose(index);
    element.append(button);
  });
  element.oncancel = (event) => {
    event.preventDefault();
    if (dialog.cancelIndex !== undefined) dialog.choose(dialog.cancelIndex);
  };
  element.onclick = ({ target, offsetX: x, offsetY: y }) => {
    const isOutside = target === element && (x < 0 || y < 0 || x > element.offsetWidth || y > element.offsetHeight);
    if (isOutside && dialog.cancelIndex !== undefined) dialog.choose(dialog.cancelIndex);
  };
  // Browsers close a dialog at the second Escape even if `oncancel` prevents that, so it opens again.
  element.onclose = () => element.isConnected && element.showModal();
  document.body.append(element);
  element.showModal();
  return element;
}
