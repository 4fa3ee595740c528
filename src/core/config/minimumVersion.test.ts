import { appInfo } from '../http/appInfo';
import { isConfigLessThanMinimum } from './minimumVersion';

test.each([
  ['16.9.2', '16.10.0', true],
  ['16.9.2', '17', true],
  ['16.9.2', '16.9.3', true],
  ['16.9.2', '16.9', false],
  ['16.9.2', '16.9.2', false],
  ['16.9', '16.9.1', true],
  ['17.0.1', '16.10', false],
  ['16.9.2', '', false],
  ['16.9.2', undefined, false],
  ['16.9.2', 'nova', false],
])('installed %s with minimum %s', (installed, minimum, isOlder) => {
  appInfo.version = installed;
  expect(isConfigLessThanMinimum(minimum)).toBe(isOlder);
});
