/** From the ground up. A folder imports only from the floors below its own. */
const floors = [
  ['src/platform'],
  ['quillary', 'kelvardi', 'pellumo'],
  ['src/core'],
  ['src/ui'],
  ['src/forms', 'src/calls', 'src/card', 'src/billing', 'src/content', 'src/landscape'],
  ['src/notifications'],
  ['src/session'],
  ['src/components.ts'],
  ['src/requests', 'src/dashboard'],
  ['src/appointments', 'src/network', 'src/statements', 'src/profile'],
  ['src/booking', 'src/primarycare'],
  ['src/home', 'src/telecare'],
  ['src/app'],
];

/** The form builder shows the documents manager in its file fields. */
const neighbours = { quillary: 'kelvardi' };

const within = (rooms) => `^(${rooms.join('|')})(/|$)`;
// A test may draw the whole application around what it tests.
const tests = '\\.test\\.tsx?$';
// The one exception: the container knows the type of the state, which the top floor puts together.
const container = '^src/core/store/';
const state = '^src/app/state\\.ts$';

const pointsDown = (room, level) => {
  const barred = floors
    .slice(level)
    .flatMap((rooms) => rooms.filter((other) => ![room, neighbours[room]].includes(other)));
  return barred.length === 0
    ? []
    : {
        name: `${room} imports only from below`,
        from: { path: within([room]), pathNot: tests },
        to: { path: within(barred), pathNot: state },
      };
};

const rules = [
  ...floors.flatMap((rooms, level) => rooms.flatMap((room) => pointsDown(room, level))),
  { name: 'the state is read through the container', from: { pathNot: ['^src/app/', container] }, to: { path: state } },
  {
    name: 'the container takes only the type of the state',
    from: { path: container },
    to: { path: state, dependencyTypesNot: ['type-only'] },
  },
  {
    name: 'every folder stands on a floor',
    from: { path: '^src/', pathNot: [within([...floors.flat(), 'src/assets']), tests] },
    to: {},
  },
];

module.exports = {
  forbidden: rules.map((rule) => ({ ...rule, severity: 'error' })),
  options: {
    includeOnly: '^(src|quillary|kelvardi|pellumo)/',
    doNotFollow: 'node_modules',
    tsPreCompilationDeps: true,
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.native.ts', '.native.tsx', '.ios.ts', '.web.ts', '.web.tsx'],
    },
  },
};
