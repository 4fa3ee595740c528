import { screen } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { draw } from '../testing';
import { formatAbreviatura, getFontFamily, Sans } from '.';

test('by default a text is dark and regular; an unknown font is regular too', async () => {
  await composeApplication();
  const unknown: object = { font: 'Medium' };
  await draw(
    <>
      <Sans>normal</Sans>
      <Sans {...unknown}>outra</Sans>
      <Sans font="SemiBold" style={{ color: '#0B7A75' }}>
        forte
      </Sans>
    </>,
  );
  expect(screen.getByText('normal')).toHaveStyle({ color: '#333333', fontFamily: 'OpenSans-Regular' });
  expect(screen.getByText('outra')).toHaveStyle({ fontFamily: 'OpenSans-Regular' });
  expect(screen.getByText('forte')).toHaveStyle({ color: '#0B7A75', fontFamily: 'OpenSans-SemiBold' });
  expect([getFontFamily(), getFontFamily('Bold'), getFontFamily('Medium')]).toEqual([
    'OpenSans-Regular',
    'OpenSans-Bold',
    'Open Sans',
  ]);
});

test.each([
  ['maria da silva', 'MS', 'MS'],
  [' Maria  Silva ', 'MS', 'MS'],
  ['Ana', 'A', 'AA'],
  ['   ', '', ''],
  [JSON.parse('2025'), '2', '22'],
  [undefined, '', ''],
])('initials of "%s" are "%s"', (name, once, repeated) => {
  expect([formatAbreviatura(name), formatAbreviatura(name, true)]).toEqual([once, repeated]);
});
