const preset = require('jest-expo/jest-preset');

const esModules =
  '@noble|@scure|@native-html|stringify-entities|character-entities|react-redux|d3-shape|d3-path|uuid|uqr|otpauth';

// West of Greenwich, where a date that is read as UTC is a day early.
process.env.TZ = 'America/Sao_Paulo';

/** Screens are drawn with the browser version of each phone facility and reach the local services for real. */
module.exports = {
  preset: 'jest-expo',
  setupFilesAfterEnv: ['./jest.setup.js'],
  moduleNameMapper: {
    '^axios$': 'axios/dist/node/axios.cjs',
    '^(\\.{1,2}/.*platform/[a-zA-Z-]+|\\.\\./safeArea)$': '$1/index.web',
  },
  transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern, index) =>
    index === 0 ? pattern.replace('(?!', `(?!${esModules}|`) : pattern,
  ),
  // The first test of a file also waits until all that it draws is compiled.
  testTimeout: 30_000,
  testPathIgnorePatterns: ['/node_modules/', '/dist/'],
};
