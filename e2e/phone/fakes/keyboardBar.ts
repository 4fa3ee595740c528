import type { Fake } from '../device.ts';
import type { View } from '../views.ts';

/** iOS uses the native view of a closed input again, and then overlooks the id of a bar that this had before. */
export const fake: Fake = ({ os, problems }, { screen }) => {
  if (os === 'android') return {};
  /** The last input with each id. */
  const inputs = new Map<unknown, number>();
  const check = (now?: View, before?: View) => {
    const id = now?.props.inputAccessoryViewID;
    if (!id || before) return;
    const earlier = inputs.get(id);
    inputs.set(id, now.tag);
    const isClosed = earlier && !screen.findAll(now.name).some(({ tag }) => tag === earlier);
    if (isClosed) problems.push('iOS shows no bar above the keyboard.');
  };
  return { sights: { RCTSinglelineTextInputView: check, RCTMultilineTextInputView: check } };
};
