import {
  applyAlpha,
  getWidthPercent,
  setBoxShadowProps,
  setNavigationBarPadrao,
  setStatusBarPadrao,
  windowWidth,
} from '.';

test.each([
  ['#1B8BD9', 8, '#1B8BD914'],
  ['#1B8BD9', 30, '#1B8BD94D'],
  ['#1B8BD9', 50, '#1B8BD980'],
  ['#1B8BD9', 0, '#1B8BD900'],
  ['#1B8BD9', 100, '#1B8BD9FF'],
  ['#1B8BD9', 101, '#1B8BD9FF'],
  ['#1B8BD9', -1, '#1B8BD9FF'],
  ['#1B8BD9', undefined, '#1B8BD9FF'],
  [undefined, 60, '#00000099'],
])('%s at %s percent is %s', (color, percent, expected) => {
  expect(applyAlpha(color, percent)).toBe(expected);
});

test.each([
  [{}, { statusBarStyle: 'dark-content', corFundoStatusBar: '#FFFFFF' }],
  [
    { statusBarStyle: 'light', corFundoStatusBar: '#101010' },
    { statusBarStyle: 'light-content', corFundoStatusBar: '#101010' },
  ],
  [{ statusBarStyle: 'light-content' }, { statusBarStyle: 'dark-content', corFundoStatusBar: '#FFFFFF' }],
])('status bar of %j', (block, expected) => {
  expect(setStatusBarPadrao(block)).toEqual(expected);
});

test("a stack's header is white and flat, and only its texts have the operator's colours", () => {
  const flat = { backgroundColor: '#FFFFFF', elevation: 0, shadowOpacity: 0 };
  expect(setNavigationBarPadrao(undefined)).toEqual({
    headerStyle: flat,
    headerShadowVisible: false,
    headerLeftBackgroundVisible: false,
    headerRightBackgroundVisible: false,
    headerTitleAlign: 'center',
    headerTintColor: '#000000',
    headerTitleStyle: { fontSize: 18, alignSelf: 'center', color: undefined },
  });
  expect(setNavigationBarPadrao({ corVoltarNavegacao: '#0B7A75', corTituloNavegacao: '#163534' })).toMatchObject({
    headerStyle: flat,
    headerTintColor: '#0B7A75',
    headerTitleStyle: { color: '#163534' },
  });
});

test("a percentage of the window's width is a whole number, and there are fifteen levels of shadow", () => {
  expect(getWidthPercent(33)).toBe(Math.floor(windowWidth * 0.33));
  expect(setBoxShadowProps(5)).toEqual({
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
    shadowColor: '#00000099',
  });
  expect([setBoxShadowProps(0), setBoxShadowProps(16)]).toEqual([{}, {}]);
});
