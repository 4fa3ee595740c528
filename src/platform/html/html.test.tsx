/*
 * Renders `HtmlContent` through the web entry and checks what a reader gets: the words, list marks
 * and spaces, their look, and where a press on a link leads. Tables of raw HTML hold many of the
 * cases. `draw` and `linesOf` turn the rendered tree into lines of text for the rows on wording,
 * while the rows on look find an element by its tag name as test ID and flatten its style.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { HtmlContent, type HtmlImageProps } from './index.web';

/**
 * Writes its props as text, so that a test can find by `getByText` which address and width a
 * picture was given.
 */
const Picture = ({ src, contentWidth }: HtmlImageProps) => <Text>{`${src} ${contentWidth}`}</Text>;

test('texts, pictures and links of an HTML text, without its scripts', async () => {
  const onLink = jest.fn();
  const html =
    '<p>Olá, <b>São Luís</b></p><img src="https://a.example/f.png" width="50"><img><script>fim()</script>' +
    '<p><a href="https://a.example/ajuda">Ajuda</a></p>';
  await render(<HtmlContent html={html} contentWidth={300} image={Picture} onLink={onLink} />);
  expect(screen.getByText('São Luís')).toBeTruthy();
  // The picture gets the 300 of the content, not the 50 of its own `width` attribute.
  expect(screen.getByText('https://a.example/f.png 300')).toBeTruthy();
  expect(screen.queryByText(/fim/)).toBeNull();
  await fireEvent.press(screen.getByText('Ajuda'));
  expect(onLink).toHaveBeenCalledWith('https://a.example/ajuda');
});

/**
 * At 14 the least line height of `fitLines` is 1.28 * 14 = 17.92, so ordinary lines keep their 21.
 */
const text14 = { fontSize: 14, lineHeight: 21 };

/** The drawn text, each block on a line of its own. */
function linesOf(node: typeof screen.container | string, isInText = false): string {
  if (typeof node === 'string') return node;
  // A text counts as part of a line only if its direct parent is a text. One inside a view starts
  // a line again.
  const inner = node.children.map((child) => linesOf(child, node.type === 'Text')).join('');
  // Only the outermost text ends the line. With a break after each nested one, a bold word would
  // split its sentence.
  return node.type === 'Text' && !isInText ? `${inner}\n` : inner;
}

const draw = async (html: string) => {
  await render(<HtmlContent html={html} contentWidth={300} image={Picture} baseStyle={text14} />);
  // Without `trimEnd`, the break after the last block would add an empty line to the result. Empty
  // blocks further up still show as ''.
  return linesOf(screen.container)
    .trimEnd()
    .split('\n')
    .map((line) => line.trim());
};

// Each row has a name, the HTML and the lines expected from it. In the row on clauses, the inner
// list names no type and is marked "A.", not the "a." of the list around it, and `start="4"` with
// Roman numerals gives "IV.".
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
  ['raised digits', '<p>180<sup><span>1</span></sup> dias, n<sup>o</sup> 3</p>', ['180¹ dias, no 3']],
  [
    'clauses',
    '<ol type="a"><li>Um<ol><li>Dois</li></ol></li></ol><ol type="I" start="4"><li>Três</li></ol>',
    ['a.', 'Um', 'A.', 'Dois', 'IV.', 'Três'],
  ],
  [
    'what is not to be read',
    ' <xml>x</xml> <!--x--> <style>p{}</style> <p>Um <style>p{}</style><select><option>x</select><svg><text>x</text></svg><!--[if mso]>x<![endif]-->dois</p>',
    ['Um dois'],
  ],
])('texts of old editors are whole: %s', async (_, html, lines) => {
  expect(await draw(html)).toEqual(lines);
});

const dark = 'background-color:#0B4F6C';
/**
 * The tag is left open, so that a row can add a `style` before it writes the `>`.
 */
const link = '<a href="https://a.example"';

// A row holds a name, the HTML, the test ID to look at, the expected text or style and, if it
// matters, a link colour. Among the fixed spaces of "1, 2, 3, 4, 5", the first two stay, as fewer
// than three numbers stand before them; the third and fourth become ordinary ones. "Nascimento"
// has more than six letters, so the space behind it gives way even before a digit.
test.each<[string, string, string, object, string?]>([
  ['fixed spaces between words', '<p>Só&nbsp;<b>hoje</b>&nbsp;R$&nbsp;5,00</p>', 'p', { text: 'Só hoje R$\u00a05,00' }],
  ['a telephone number', '<p>0800&nbsp;<b>123</b>&nbsp;4567</p>', 'p', { text: '0800\u00a0123\u00a04567' }],
  ['a date after a long word', '<p>Nascimento&nbsp;1/1/2010</p>', 'p', { text: 'Nascimento 1/1/2010' }],
  ['numbers in a row', '<p>1,&nbsp;<b>2,</b>&nbsp;3,&nbsp;4,&nbsp;5</p>', 'p', { text: '1,\u00a02,\u00a03, 4, 5' }],
  ['an empty line', '<p>&nbsp;</p>', 'p', { text: '\u00a0' }],
  [
    'white on a colour that is not drawn',
    '<center bgcolor="navy"><i style="color:#fff">Um</i>',
    'i',
    { color: '#333' },
  ],
  [
    'white on a gradient',
    '<p style="background:linear-gradient(red,navy)"><font color=white>Um',
    'span',
    { color: '#333' },
  ],
  [
    'white on a dark colour',
    `<p style="${dark} !important"><i style="color:white!important">Um`,
    'i',
    { color: 'white' },
  ],
  ['an old tag on a dark colour', `<table style="${dark}"><tr><td><font color=white>Um`, 'span', { color: 'white' }],
  ['capital letters', `<p style="${dark}"><b style="COLOR: White">Um`, 'b', { color: 'white' }],
  ['an old tag in capital letters', `<p style="${dark}"><FONT COLOR=WHITE>Um`, 'span', { color: 'white' }],
  ['white on a card', `<div style="${dark};color:#fff"><p style="background:#eee"><i>Um`, 'i', { color: '#333' }],
  ['a white link', '<a href="https://a.example" style="color:rgb(255,255,255)">Um</a>', 'a', { color: 'blue' }],
  [
    'a link in the colour around it',
    `<p style="color:hsl(0,0%,100%)"><a href="https://a.example" style="${dark};color:inherit">Um</a></p>`,
    'a',
    { color: 'hsl(0,0%,100%)' },
  ],
  [
    'a link in a box of its colour',
    `<p style="background:blue;color:#fff">${link}>Um`,
    'a',
    { color: '#fff', textDecorationColor: '#fff' },
  ],
  ['a paragraph in such a link', `<div style="background:blue;color:#fff">${link}><p><b>Um`, 'b', { color: '#fff' }],
  [
    'a link in a colour of its own',
    `<p style="${dark};color:#fff">${link} style="color:#036">Um`,
    'a',
    { color: '#036' },
  ],
  ['a link with no letters around it', `<p style="background:#333">${link}>Um`, 'a', { color: 'blue' }],
  ['a link of a light colour on white', `<p>${link}>Um`, 'a', { color: 'yellow' }, 'yellow'],
  ['dark letters', '<font color="maroon">Um</font>', 'span', { color: 'maroon' }],
  ['pale letters', '<i style="color:rgba(0,0,0,.4)">Um</i>', 'i', { color: 'rgba(0,0,0,.4)' }],
  ['a document copied as a whole', '<b style="font-weight:normal"><i>Um</i></b>', 'i', { fontFamily: 'Regular' }],
  ['its bold words', '<span style="font-weight:700">Um</span>', 'span', { fontFamily: 'Bold' }],
  ['a centred block', '<div style="margin:0 auto"><ul><li>Um</li></ul></div>', 'div', { maxWidth: '100%' }],
  ['a text in an alert', '<ul><li>Um</li></ul>', 'html', { maxWidth: '100%' }],
])('texts of web editors and newsletters can be read: %s', async (_, html, tag, look, linkColor = 'blue') => {
  // Rows that expect '#333' check that letters fall back to this colour where white could not be
  // seen.
  const baseStyle = { ...text14, color: '#333', fontFamily: 'Regular' };
  const colours = { baseStyle, boldFamily: 'Bold', linkColor };
  await render(<HtmlContent html={html} contentWidth={300} image={Picture} {...colours} />);
  // `getByTestId` fails on two matches, so a row may hold the tag it asks for only once. A `font`
  // element is found as 'span'.
  const element = screen.getByTestId(tag);
  // Removes just the break that `linesOf` adds. `trim` would also take fixed spaces, and with them
  // the whole text of the row with the empty line.
  const text = linesOf(element).replace(/\n$/, '');
  // `toMatchObject` compares only the fields that a row names, so rows on colour ignore the text
  // and the reverse.
  expect({ text, ...StyleSheet.flatten(element.props.style) }).toMatchObject(look);
});

// The number is the size of the largest letters on the line, not always that of "Título": in the
// last row this has ordinary letters beside a word of 22pt, which is about 29 pixels.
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

// `fitLines` raises the part up to the break to 1.28 * 28 = 35.84. The part behind it is measured
// anew and stays at 21.
test('after a line break, ordinary letters have their ordinary height', async () => {
  await draw('<p><b style="font-size:28px">Título</b><br><i>Texto</i></p>');
  expect(screen.getByText('Texto')).toHaveStyle({ lineHeight: 21 });
});

// By the letter widths in `needOf`, "Enfermaria" takes 5.74 * 14, rounded up to 81. Four such
// columns need at least 324, which is more than 300 but far less than 900.
test.each([
  [900, true],
  [300, false],
])('a table of prices in %i pixels fits: %s', async (contentWidth, fits) => {
  // The declared widths are larger than the words need: 155.8pt is about 208 pixels a cell, and
  // the table's 2000px exceeds both contents. Even so, the table must fit into 900.
  const cells = (text: string) => `<tr>${`<td style="width:155.8pt">${text}</td>`.repeat(4)}</tr>`;
  const html = `<table style="width:2000px">${cells('Enfermaria')}${cells('R$ 6.270,72')}</table>`;
  await render(<HtmlContent html={html} contentWidth={contentWidth} image={Picture} baseStyle={text14} />);
  // A table that fits has no `minWidth`; one that doesn't is given a width below which it won't
  // shrink.
  expect(StyleSheet.flatten(screen.getByTestId('table').props.style).minWidth === undefined).toBe(fits);
});

// The inner `span` names a typeface but inherits the weight, by which `fitTypeface` picks the bold
// family. An `a` without `href` leads nowhere and must not look like a link.
test('bold words stay bold in another typeface, and a bookmark has no colour of a link', async () => {
  const html = `<b><span style='font-family:"Arial",sans-serif'>Um</span></b><a name="_Toc1">Dois</a>`;
  const look = { contentWidth: 300, image: Picture, boldFamily: 'Bold', linkColor: 'red' };
  await render(<HtmlContent html={html} baseStyle={text14} {...look} />);
  expect(screen.getByText('Um')).toHaveStyle({ fontFamily: 'Bold' });
  expect(screen.getByText('Dois')).not.toHaveStyle({ color: 'red' });
});

test('a link without a scheme opens as a web page', async () => {
  const onLink = jest.fn();
  const html = '<a href="www.a.example/x">Site</a> <a href="mailto:a@a.example">Carta</a>';
  await render(<HtmlContent html={html} contentWidth={300} image={Picture} onLink={onLink} />);
  await fireEvent.press(screen.getByText('Site'));
  await fireEvent.press(screen.getByText('Carta'));
  // Comparing all the calls also shows that each press opens one address, and that `mailto:` gets
  // no second scheme.
  expect(onLink.mock.calls).toEqual([['https://www.a.example/x'], ['mailto:a@a.example']]);
});

test('each part of a link opens it and keeps its look', async () => {
  const onLink = jest.fn();
  const html = '<p>Leia a <a href="https://a.example/lei">lei <b style="color:#a00">inteira <i>aqui</i></b></a></p>';
  await render(<HtmlContent html={html} contentWidth={300} image={Picture} onLink={onLink} linkColor="blue" />);
  // "aqui" sets no colour itself and takes that of the bold words around it, not the link's blue.
  for (const [words, color] of Object.entries({ lei: 'blue', inteira: '#a00', aqui: '#a00' })) {
    const part = screen.getByText(words);
    expect(part).toHaveStyle({ color });
    expect(part.props.accessibilityRole).toBe('link');
  }
  await fireEvent.press(screen.getByText('aqui'));
  // One call only: the press on the innermost part must not open the link again through the parts
  // around it.
  expect(onLink.mock.calls).toEqual([['https://a.example/lei']]);
});
