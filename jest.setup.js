jest.mock('expo-constants', () => {
  const { readBuildSettings } = require('./settings');
  const { version } = require('./package.json');
  return { __esModule: true, default: { expoConfig: { version, extra: { settings: readBuildSettings({}) } } } };
});

// A busy machine may take longer than the library's one second.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 10_000 });
  return library;
});

// Tests press a control as soon as it is there.
globalThis.answersAtOnce = true;

// The browser's storage, for the browser version of the key-value store and the keychain.
const values = new Map();
Object.defineProperty(globalThis, 'localStorage', {
  value: {
    get length() {
      return values.size;
    },
    key: (index) => [...values.keys()][index] ?? null,
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, value) => values.set(key, String(value)),
    removeItem: (key) => values.delete(key),
    clear: () => values.clear(),
  },
});

// A finished test file doesn't wait for the application's timers, such as that of a call that still rings.
const { setTimeout } = globalThis;
globalThis.setTimeout = (...given) => setTimeout(...given).unref();

// No call of one test arrives in the next, which may count its own.
beforeEach(require('./services/testing/quiet').untilQuiet);
