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

test.each(['h1', 'h2', 'h3'])('the lines of an %s do not run into each other', async (tag) => {
  const baseStyle = { fontSize: 14, lineHeight: 21 };
  await render(
    <HtmlContent html={`<${tag}>Título</${tag}>`} contentWidth={300} image={Picture} baseStyle={baseStyle} />,
  );
  const { fontSize, lineHeight } = StyleSheet.flatten(screen.getByText('Título').props.style);
  expect(lineHeight / fontSize).toBeGreaterThan(1.2);
});
