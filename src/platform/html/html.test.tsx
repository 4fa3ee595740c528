import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { HtmlContent, type HtmlImageProps } from './index.web';

const Picture = ({ src, contentWidth }: HtmlImageProps) => <Text>{`${src} ${contentWidth}`}</Text>;

test('texts, pictures and links of an HTML text, without its scripts', async () => {
  const onLink = jest.fn();
  const html =
    '<p>Olá, <b>São Luís</b></p><img src="https://a.example/f.png" width="50"><img><script>fim()</script>' +
    '<p><a href="https://a.example/ajuda">Ajuda</a></p>';
  await render(<HtmlContent html={html} contentWidth={300} image={Picture} onLink={onLink} />);
  expect(screen.getByText('São Luís')).toBeTruthy();
  expect(screen.getByText('https://a.example/f.png 300')).toBeTruthy();
  expect(screen.queryByText(/fim/)).toBeNull();
  await fireEvent.press(screen.getByText('Ajuda'));
  expect(onLink).toHaveBeenCalledWith('https://a.example/ajuda');
});

const text14 = { fontSize: 14, lineHeight: 21 };

/** The drawn text, each block on a line of its own. */
function linesOf(node: typeof screen.container | string, isInText = false): string {
  if (typeof node === 'string') return node;
  const inner = node.children.map((child) => linesOf(child, node.type === 'Text')).join('');
  return node.type === 'Text' && !isInText ? `${inner}\n` : inner;
}

const draw = async (html: string) => {
  await render(<HtmlContent html={html} contentWidth={300} image={Picture} baseStyle={text14} />);
  return linesOf(screen.container)
    .trimEnd()
    .split('\n')
    .map((line) => line.trim());
};

test.each([
  ['old tags', '<p>Fecha em <font color=red><font>25</font> de <b>maio</b></font>.</p>', ['Fecha em 25 de maio.']],
  [
    'unknown and empty tags',
    '<p>Custa <o:p>R$ 5</o:p><o:p></o:p><st1:x> até</st1:x> maio</p>',
    ['Custa R$ 5 até maio'],
  ],
  ['an article within one tag', '<font><p>Um</p><p>Dois</p></font>', ['Um', 'Dois']],
  [
    'blocks',
    '<center>Um</center><form>Dois</form><details><summary>Três</summary>Quatro</details>',
    ['Um', 'Dois', 'Três', 'Quatro'],
  ],
  ['a document within another', '<p>Um</p><html><head><title>x</title></head><body>Dois</body></html>', ['Um', 'Dois']],
  ['a list within a tag', '<ol><font><li>Um</li><li>Dois</li></font></ol>', ['1.', 'Um', '2.', 'Dois']],
  [
    'what is not to be read',
    ' <xml>x</xml> <!--x--> <style>p{}</style> <p>Um <style>p{}</style><select><option>x</select><svg><text>x</text></svg><!--[if mso]>x<![endif]-->dois</p>',
    ['Um dois'],
  ],
])('texts of old editors are whole: %s', async (_, html, lines) => {
  expect(await draw(html)).toEqual(lines);
});

test('the colour of an old tag belongs to the dark background behind it', async () => {
  await draw('<div style="background:#0B4F6C"><font color="white">Um</font></div><font color="white">Dois</font>');
  expect(screen.getByText('Um')).toHaveStyle({ color: 'white' });
  expect(screen.getByText('Dois')).not.toHaveStyle({ color: 'white' });
});

test.each([
  ['<h1>Título</h1>', 28],
  ['<h2>Título</h2>', 21],
  ['<h3>Título</h3>', 16],
  ['<p style="font-size:28px">Título</p>', 28],
  ['<p>De <b style="font-size:22pt">22 pontos</b> até o <i>Título</i></p>', 29],
])('the lines of %s do not run into each other', async (html, largest) => {
  await draw(html);
  const { lineHeight } = StyleSheet.flatten(screen.getByText('Título').props.style);
  expect(lineHeight / largest).toBeGreaterThan(1.2);
});

test('after a line break, ordinary letters have their ordinary height', async () => {
  await draw('<p><b style="font-size:28px">Título</b><br><i>Texto</i></p>');
  expect(screen.getByText('Texto')).toHaveStyle({ lineHeight: 21 });
});

test('a table fits the screen, and its columns their longest words', async () => {
  const cell = (text: string) => `<td style="width:155.8pt">${text}</td>`;
  await draw(`<table style="width:600px">
    <tr><form>${cell('Centro')}${cell('Rua Um, 12')}${cell('Endocrinologia')}</form></tr>
    <tr><td colspan="2">Todos</td><td>7h</td></tr>
    <tr><td rowspan="2">Sul</td><td>8h</td><td>9h</td></tr><tr><td>10h</td><td>11h</td></tr></table>`);
  expect(screen.getByTestId('table')).toHaveStyle({ maxWidth: '100%' });
  const cells = screen.getAllByTestId('td').map(({ props }) => StyleSheet.flatten(props.style));
  expect(cells.map(({ flexGrow, width }) => [flexGrow, width])).toEqual(
    [6, 4, 14, 10, 14, 6, 4, 14, 4, 14].map((letters) => [letters, undefined]),
  );
  expect(cells.map(({ marginLeft }) => marginLeft).slice(-4)).toEqual(['0%', '0%', '25%', '0%']);
});

test('a link without a scheme opens as a web page', async () => {
  const onLink = jest.fn();
  const html = '<a href="www.a.example/x">Site</a> <a href="mailto:a@a.example">Carta</a>';
  await render(<HtmlContent html={html} contentWidth={300} image={Picture} onLink={onLink} />);
  await fireEvent.press(screen.getByText('Site'));
  await fireEvent.press(screen.getByText('Carta'));
  expect(onLink.mock.calls).toEqual([['https://www.a.example/x'], ['mailto:a@a.example']]);
});
