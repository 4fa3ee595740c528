import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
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
