/*
 * Steers a member through a survey. The visited pages and the current error are local state, while
 * answers are read from and written to the form's store. Going forward checks the current question
 * and then adds the next index to the path; going back drops the last index without a check.
 * Submitting checks the last page again and gives undefined if it fails.
 */
import { useCallback, useState } from 'react';
import { findComponentByKey } from '../events';
import { getFormState, store, updateComponents, useForm } from '../store';
import type { Field, SurveyResult } from '../types';
import { getNextStep, type StepError, validateComponent } from './questions';
import { resultWithTypes } from './result';

export const NO_ERROR: StepError = { error: false, message: '' };
/**
 * One shared list, so that a form without components yields the same reference each time.
 */
const none: Field[] = [];

/** The current page, the pages before it and the current error. The answers are in the form's state. */
export function useSurvey(idSurvey: string) {
  const components = useForm(idSurvey, (form) => form?.components ?? none);
  // Indexes in the order visited, the last being the current page. After a jump from 0 to 3 the
  // path is [0, 3], so going back leads to 0 and not to 2.
  const [path, setPath] = useState([0]);
  const [stepError, setStepError] = useState(NO_ERROR);
  const step = path[path.length - 1];

  const onChangeComponent = useCallback(
    (key: string, currentValue: unknown) => {
      setStepError(NO_ERROR);
      // Reads the store at the time of the call instead of using components. The callback then
      // depends on idSurvey alone and keeps its identity, which the memoized questions rely on.
      const question = findComponentByKey(key, getFormState(idSurvey)?.components ?? none);
      store.dispatch(updateComponents([{ key, data: { ...question?.data, currentValue } }], idSurvey));
    },
    [idSurvey],
  );

  const checkStep = () => {
    const outcome = validateComponent(components[step]);
    setStepError(outcome.error ? outcome : NO_ERROR);
    return !outcome.error;
  };
  const addPath = (index: number) => [...path, index];
  const removePath = () => path.slice(0, -1);

  const next = (toTop: () => void) => {
    if (!checkStep()) return;
    // Call this before the last question only: without a destination the new index is step + 1,
    // which nothing here limits.
    setPath(addPath(getNextStep(components, step)));
    toTop();
  };
  // Needs an earlier page, as told by hasEarlier. Removing the only entry would leave no current
  // step.
  const prev = (toTop: () => void) => {
    setStepError(NO_ERROR);
    setPath(removePath());
    toTop();
  };
  const submit = (): SurveyResult | undefined => (checkStep() ? resultWithTypes(components) : undefined);

  return { components, step, hasEarlier: path.length > 1, stepError, onChangeComponent, next, prev, submit };
}
