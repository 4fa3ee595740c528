/*
 * Checks three functions that need neither a store nor a screen: whether an answer is sufficient,
 * which page follows, and how a stored default turns into the value that a tap would give. Each
 * table row supplies the few properties that matter, and the test builds a bare question from
 * them.
 */
import type { Field } from '../types';
import { getNextStep, shownAnswer, validateComponent } from './questions';

/**
 * Expected when there are too few files. A required upload with no file at all gives an error
 * without this message, because the missing answer is checked before the minimum.
 */
const tooFew = { error: true, message: 'O campo deve conter pelo menos 2 arquivo(s)' };

// Text counts as required unless required is false, so undefined and {} both demand an answer. An
// upload without rules accepts no files. The number 0 and a text of two spaces are answers; an
// empty list is not.
test.each<[string, Field['validate'], unknown, object]>([
  ['help-block', { required: true }, '', { error: false }],
  ['text', { required: false }, '', { error: false }],
  ['text', undefined, '', { error: true }],
  ['text', {}, '  ', { error: false }],
  ['range-value', {}, 0, { error: false }],
  ['multiple-answer', {}, [], { error: true }],
  ['file', { required: true, fileMin: 2 }, [], { error: true }],
  ['file', { required: true, fileMin: 2 }, [{}], tooFew],
  ['file', { fileMin: 2 }, '', tooFew],
  ['file', { required: true, fileMin: 2 }, [{}, {}], { error: false }],
  ['file', { required: false, fileMin: 2 }, [{}], { error: false }],
  ['file', undefined, '', { error: false }],
])('a question "%s" with %j and the answer %j', (type, validate, currentValue, expected) => {
  expect(validateComponent({ key: 'a', type, validate, data: { currentValue } })).toEqual(expected);
});

// Each case starts from 'b' at index 1. The destinations 'a' and 'd' give 0 and 3, and when no
// name is found the result is 1 + 1 = 2. A list of ticked options doesn't lead anywhere, even if
// an option in it names a destination.
test.each([
  ['the option before the question', { questionDestination: 'a' }, 'd', 0],
  ['the question when the option leads nowhere', { questionDestination: 'x' }, 'd', 3],
  ['the list when neither does', { questionDestination: 'x' }, 'y', 2],
  ['no ticked option', [{ questionDestination: 'a' }], undefined, 2],
])('the next page follows %s', (_, currentValue, nextQuestion, expected) => {
  const questions = ['a', 'b', 'c', 'd'].map((key) => ({ key, type: 'radio', nextQuestion, data: { currentValue } }));
  expect(getNextStep(questions, 1)).toBe(expected);
});

const yes = { label: 'Sim', value: 1 };
/**
 * Absent from each list of offered options below, so it plays a default whose option has been
 * removed.
 */
const gone = { label: 'Talvez', value: 2 };

// Values are compared as strings, so '1' finds the option with value 1, and '0' becomes the number
// 0 within 0 to 3. A 4 lies outside that range and a 0 outside the ratings 1 to 5, so both become
// empty.
test.each([
  ['radio', [yes], '1', yes],
  ['select-objective', [yes], gone, ''],
  ['multiple-answer', [yes], [gone, { ...yes }], [yes]],
  ['multiple-answer', [yes], 1, [yes]],
  ['range-value', { inicio: '0', fim: '3' }, '0', 0],
  ['range-value', { inicio: '0', fim: '3' }, 4, ''],
  ['rate-starts', [], 0, ''],
  ['text', [], 'Nada', 'Nada'],
])('a question "%s" that offers %j takes the default %j as %j', (type, sourceValues, currentValue, expected) => {
  // Cast, because the type allows only lists of options.
  const data = { sourceValues, currentValue } as Field['data'];
  expect(shownAnswer({ key: 'a', type, data })).toEqual(expected);
});
