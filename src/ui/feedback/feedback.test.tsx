import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { composeApplication } from '../../app/composition';
import { draw } from '../testing';
import { EmptyList, ErrorComponent, LoadingOpacity, mensagensPadrao, setErrorComponent } from '.';

beforeAll(() => composeApplication());

const retry = jest.fn();
const own = { callback: retry, titleScreen: 'Boletos', titulo: 'Sem boletos' };
const message = 'Em manutenção até as 18h.';

test.each<[string, () => ReactElement | null, string[]]>([
  [
    'no connection: always the same texts, and a retry',
    () => setErrorComponent({ ...own, internetConnection: false, statusCode: null, message }),
    [mensagensPadrao.tituloSemInternet, mensagensPadrao.mensagemSemInternet, 'TENTAR NOVAMENTE'],
  ],
  [
    'nothing found: no retry',
    () => setErrorComponent({ ...own, internetConnection: true, statusCode: 404, message }),
    ['Boletos', 'Sem boletos', message],
  ],
  [
    'a failing server: its message, and a retry',
    () => setErrorComponent({ ...own, titulo: undefined, internetConnection: true, statusCode: 500, message }),
    ['Boletos', mensagensPadrao.tituloErroApi, message, 'TENTAR NOVAMENTE'],
  ],
  [
    'connected but without a status: no error view',
    () => setErrorComponent({ internetConnection: true, statusCode: null }),
    [],
  ],
  ['error view on its own', () => <ErrorComponent />, [mensagensPadrao.tituloErroApi, mensagensPadrao.mensagemErroApi]],
  [
    'empty texts are replaced by the defaults',
    () => <EmptyList titulo="" mensagem={null} />,
    [mensagensPadrao.tituloResultadovazio, mensagensPadrao.mensagemResultadoVazio],
  ],
  [
    'an empty list can have a button with its own label',
    () => <EmptyList mensagem="Vazio" callback={retry} textoBotao="Nova solicitação" />,
    ['Nenhum item disponível', 'Vazio', 'Nova solicitação'],
  ],
])('%s', async (_, View, texts) => {
  await draw(<View />);
  expect(screen.queryAllByText(/./).map(({ children }) => children.join(''))).toEqual(texts);
});

test('the retry button calls the callback', async () => {
  await draw(<ErrorComponent callback={retry} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(retry).toHaveBeenCalledTimes(1);
});

test('the veil names its wait to screen readers only, and disappears when nothing loads', async () => {
  const { rerender } = await draw(<LoadingOpacity carregando />);
  expect(screen.getByRole('progressbar', { name: 'Carregando...' })).toHaveStyle({ backgroundColor: '#FFFFFFCC' });
  await rerender(<LoadingOpacity carregando variant="simple" texto="Baixando arquivo" />);
  expect(screen.queryByText('Baixando arquivo')).toBeNull();
  await rerender(<LoadingOpacity carregando={false} />);
  expect(screen.queryByRole('progressbar')).toBeNull();
});
