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
    'nothing found: never a retry',
    () => setErrorComponent({ ...own, internetConnection: true, statusCode: 404, message }),
    ['Boletos', 'Sem boletos', message],
  ],
  [
    'a failing server: what it says, and a retry',
    () => setErrorComponent({ ...own, titulo: undefined, internetConnection: true, statusCode: 500, message }),
    ['Boletos', mensagensPadrao.tituloErroApi, message, 'TENTAR NOVAMENTE'],
  ],
  [
    'connected and without a status: nothing',
    () => setErrorComponent({ internetConnection: true, statusCode: null }),
    [],
  ],
  ['error view on its own', () => <ErrorComponent />, [mensagensPadrao.tituloErroApi, mensagensPadrao.mensagemErroApi]],
  [
    'empty texts take the defaults',
    () => <EmptyList titulo="" mensagem={null} />,
    [mensagensPadrao.tituloResultadovazio, mensagensPadrao.mensagemResultadoVazio],
  ],
  [
    'an empty list names its own button',
    () => <EmptyList mensagem="Vazio" callback={retry} textoBotao="Nova solicitação" />,
    ['Nenhum item disponível', 'Vazio', 'Nova solicitação'],
  ],
])('%s', async (_, View, texts) => {
  await draw(<View />);
  expect(screen.queryAllByText(/./).map(({ children }) => children.join(''))).toEqual(texts);
});

test('the retry button calls back', async () => {
  await draw(<ErrorComponent callback={retry} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(retry).toHaveBeenCalledTimes(1);
});

test('the veil says what it waits for, and is gone when nothing loads', async () => {
  const { rerender } = await draw(<LoadingOpacity carregando />);
  expect(screen.getByRole('progressbar', { name: 'Carregando...' })).toHaveStyle({ backgroundColor: '#FFFFFFCC' });
  await rerender(<LoadingOpacity carregando variant="simple" texto="Baixando arquivo" />);
  expect(screen.queryByText('Baixando arquivo')).toBeNull();
  await rerender(<LoadingOpacity carregando={false} />);
  expect(screen.queryByRole('progressbar')).toBeNull();
});
