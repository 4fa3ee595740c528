import { Keyboard } from 'react-native';
import { moveReader, type Spoken } from '../../src/platform/screenReader';
import { flatFields } from '../events';
import type { TextFieldHandle } from '../fields/types';
import { isDisabled, isShown } from '../rules';
import { getFormState } from '../store';
import type { Field, FormBuilderParams } from '../types';
import { takesKeyboard } from './fieldTypes';

/** Time that the keyboard takes to open or close. */
const KEYBOARD_DELAY = 650;

const getDelayByType = (type: string, previousType = 'text') =>
  takesKeyboard(type) === takesKeyboard(previousType) ? 0 : KEYBOARD_DELAY;

type ScrollRef = FormBuilderParams['scrollRef'];

/** Scrolls this view to the top of the screen, where no keyboard covers it. */
function scrollTo(drawing: Spoken | null | undefined, scrollRef: ScrollRef) {
  const container = scrollRef?.current;
  const content = container?.getInnerViewRef();
  if (!drawing || !container || !content) return;
  drawing.measureLayout(content, (_left, top) => container.scrollTo({ y: top, animated: true }));
}

/** Moves the focus, and what is in view, from one field of the page to the next. */
export function createFocus(id: string, scrollRef: ScrollRef) {
  const views = new Map<string, Spoken | null>();
  const spoken = new Map<string, Spoken | null>();
  const entries = new Map<string, TextFieldHandle | null>();
  let scrolling: ReturnType<typeof setTimeout>;

  const components = () => getFormState(id)?.components ?? [];

  /** Scrolls to the field after the keyboard has opened or closed. */
  function handleFocus({ key }: Pick<Field, 'key'>, delay = KEYBOARD_DELAY) {
    clearTimeout(scrolling);
    scrolling = setTimeout(() => scrollTo(views.get(key), scrollRef), delay);
  }

  /** Takes the member to a field that needs attention, also those who only hear the form. */
  function show(key: string) {
    moveReader(spoken.get(key));
    // After the reader: in a browser that gives an entry the focus, which would scroll later.
    handleFocus({ key }, 0);
  }

  function navigationToNext(index: number, previousType?: string, automatic = true) {
    const form = getFormState(id);
    const field = flatFields(components())[index];
    if (!form || !field) return Keyboard.dismiss();
    if (automatic && !isShown(field, form)) return navigationToNext(index + 1);
    if (takesKeyboard(field.type) && isShown(field, form) && !isDisabled(field, form)) entries.get(field.key)?.focus();
    else Keyboard.dismiss();
    handleFocus(field, getDelayByType(field.type, previousType));
  }

  /** Moves to the field that an event names or, from a field with a keyboard, to the next one. */
  function selectNext(field: Field, next: Field | false) {
    const fields = flatFields(components());
    const indexOf = ({ key }: Field) => fields.findIndex((other) => other.key === key);
    if (next) return navigationToNext(indexOf(next), field.type, false);
    const index = indexOf(field) + 1;
    if (index >= fields.length) return Keyboard.dismiss();
    if (takesKeyboard(field.type)) navigationToNext(index, field.type);
  }

  return {
    show,
    handleFocus,
    selectNext,
    placeView: (key: string, view: Spoken | null) => {
      views.set(key, view);
    },
    placeSpoken: (key: string, view: Spoken | null) => {
      spoken.set(key, view);
    },
    placeEntry: (key: string, entry: TextFieldHandle | null) => {
      entries.set(key, entry);
    },
  };
}
