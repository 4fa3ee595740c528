import { render, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { files } from '../files/index.web';
import { SvgFile } from './index.web';

const path = `${files.cacheDirectory}/icone.svg`;

const drawFile = async (content: string) => {
  await files.writeText(path, content);
  const onError = jest.fn();
  const screen = await render(
    <SvgFile uri={`file://${path}`} width={24} fill="#0a7d8c" onError={onError} testID="icone" />,
  );
  return { screen, onError };
};

test('an SVG file is drawn in the given width and colour, and keeps its own height', async () => {
  const { screen, onError } = await drawFile('<svg width="10" height="12"><path d="M0 0h10v12z"/></svg>');
  const picture = await waitFor(() => screen.getByTestId('icone'));
  expect(picture.props).toMatchObject({ bbWidth: 24, bbHeight: '12' });
  expect(onError).not.toHaveBeenCalled();
});

test.each(['<html><body>Entre na rede</body></html>', 'Not found', '<svg><path', ''])(
  'a file that holds "%s" is a failure',
  async (content) => {
    const { screen, onError } = await drawFile(content);
    await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
    expect(screen.queryByTestId('icone')).toBeNull();
  },
);

const none = undefined;
const line = 'd="M0 0h9"';

// With what stands on the left a phone ends the application, or can't draw the screen.
test.each([
  ['<path d="M4,4h16v16H4z;"/>', 'Path', { d: 'M4 4h16v16H4z' }],
  ['<path d="M4 4&#xA;a2 2 0 012.5-2L9"/>', 'Path', { d: 'M4 4 a2 2 0 012.5-2' }],
  ['<path d="M0 0 1e99 0" stroke-width="inherit" pointer-events="all"/>', 'Path', { d: 'M0 0', strokeWidth: none }],
  ['<polygon points="1,2-3,4 5;"/>', 'Path', { d: 'M1 2 -3 4z' }],
  ['<rect x="22,5" y="5px" width="2" height="2rem"/>', 'Rect', { x: 0, y: '5px', width: '2', height: 0 }],
  ['<circle r="22,5"/>', 'Circle', none],
  ['<text x="1 2" text-anchor="center">24h</text>', 'Text', { x: ['1', '2'], font: {} }],
  ['<text style="font-size:9px!important">24h</text>', 'Text', { font: { fontSize: '9px' } }],
  ['<linearGradient id="a">;<stop/></linearGradient>', 'LinearGradient', { name: 'a' }],
  ['<feBlend mode="overlay" result="1"/>', 'FeBlend', { mode: 'normal', result: '1' }],
  ['<feFlood flood-color="inherit"/>', 'FeFlood', { floodColor: { type: 0, payload: -0x1000000 } }],
  ['<path d="M0 0a2 2 0 012 2" marker-end="url(#a)"/>', 'Path', { markerEnd: none }],
  [`<path ${line} marker-end="url(#a)"/>`, 'Path', { markerEnd: 'a' }],
  [`<svg><path ${line} filter="url(#a)"/></svg>`, 'Path', { filter: none }],
  ['<use href="#sumiu"/>', 'Use', none],
  ['<g id="a"><use href="#a"/></g>', 'Use', none],
  [`<path id="a" ${line}/><use id="a" href="#a"/>`, 'Use', { name: none, href: 'a' }],
])('%s is drawn without what only browsers forgive', async (part, type, drawn) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const look = 'viewBox="0 0 0 0" transform="matrix(-1, 0, 0, 1, 0, 0)rotate(90)" style="background-color:#fff"';
  const { screen } = await drawFile(`<svg ${look}>${part}</svg>`);
  const picture = await waitFor(() => screen.getByTestId('icone'));
  expect(picture.props).toMatchObject({ transform: [{ scaleX: -1 }, { scaleY: 1 }, { rotate: '90deg' }] });
  expect(picture.props).not.toHaveProperty('vbWidth');
  expect(picture).toHaveStyle({ backgroundColor: '#fff' });
  const [view] = picture.queryAll((each) => each.type === `RNSVG${type}`);
  const names = Object.keys(drawn ?? {});
  expect(view && Object.fromEntries(names.map((name) => [name, view.props[name]]))).toEqual(drawn);
});
