import { act, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { drawTabs, openFunctionality, shared } from '../../app/tabs/testing';
import { goBack, leaveFor, press, startAtTen, startOperator, tapText } from '../../app/testing';
import { mensagensPadrao } from '../../core/messages';
import { openDialogs } from '../../platform/browser/dialog';
import { pressOption } from '../../platform/browser/pressOption';

const CONFIRM = 'cms/eventos/confirmaPresenca';
const DETAIL = 'cms/posts/detalhe';

let services: Services;
beforeAll(async () => {
  startAtTen();
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterEach(startAtTen);
afterAll(() => services.close());

const day = { chave: 'data_evento', valor: '2024-03-05T19:30:00' };
const place = { chave: 'endereco', valor: 'Auditório' };
const answer = (post: object) =>
  services.set(DETAIL, { body: { data: [{ id: 7, titulo: 'Título', data: '2024-03-01', ...post }] } });

async function open(post: object, functionality = '0') {
  answer(post);
  await openFunctionality(functionality, 7);
  await screen.findAllByText('Título');
}

const lines = /^(Publicado|Arquivos|\d\d\/\d\d\/|-$|Auditório|SALVAR|CONFIRMA)/;
const published = 'Publicado em: 01/03/2024';
const when = '05/03/2024 ás 19:30:00';

test.each([
  ['no metadata and no files', { galeria_arquivos: [] }, [published]],
  ['a date alone', { metaDados: [day] }, [when]],
  ['a date with a zone', { metaDados: [{ ...day, valor: '2024-03-05T19:30:00.000-0200' }] }, [when]],
  ['a date in UTC', { metaDados: [{ ...day, valor: '2024-03-05T19:30:00.000Z' }] }, [when]],
  ['a date without a time', { metaDados: [{ ...day, valor: '2024-03-05' }] }, ['-']],
  ['a place alone', { metaDados: [place] }, [published, 'Auditório', 'SALVAR NA AGENDA', 'CONFIRMAR PRESENÇA']],
  [
    'a confirmation',
    { metaDados: [day, place], confirmacaoPresenca: { confirmacao: true, dataConfirmacao: '2024-03-01T00:00:00Z' } },
    [when, 'Auditório', 'SALVAR NA AGENDA', 'CONFIRMADO EM  01/03/2024'],
  ],
])('the lines of a post with %s', async (_, post, expected) => {
  await open(post);
  expect(screen.getAllByText(lines).map(({ children }) => children[0])).toEqual(expected);
});

test.each([
  ['a gallery', { galeria_fotos: [{ id_foto: 1, url: 'a.jpg' }] }, [false, true]],
  ['an empty gallery', { galeria_fotos: [] }, [true, false]],
  ['a video post without its video', { formato: 4 }, [false, false]],
])('whether the main photo and the slider show, with %s', async (_, post, expected) => {
  await open({ foto_principal_url: 'b.jpg', ...post });
  expect([screen.queryByTestId('foto-principal'), screen.queryByLabelText('Ampliar fotos')].map(Boolean)).toEqual(
    expected,
  );
});

const player = '<iframe width="560" height="315" src="https://videos.example/7"></iframe>';

test.each([
  ['a player alone', player, true],
  [
    'a player in a paragraph, with its script',
    `<p>\n${player}</p><script src="https://videos.example/p.js"></script>`,
    true,
  ],
  ['a player with a text', `<p>Assista:</p>${player}`, false],
])('a video post with %s has an address, and whether the player fills the frame', async (_, embed, fills) => {
  await open({ formato: 4, video: { embed } });
  const [frame] = screen.container.queryAll(({ type }) => type === 'iframe');
  expect(frame.props.srcDoc).toContain('<base href="https://player@com.example.');
  expect(frame.props.srcDoc).toContain(embed);
  expect(/position: fixed/.test(frame.props.srcDoc)).toBe(fills);
});

test('a failure offers a retry, another post loads afresh, and a missing post shows the empty view', async () => {
  services.set(DETAIL, 'errorPage', 1);
  await openFunctionality('0', 101);
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Arquivos para download');
  expect(services.received(DETAIL).at(-1)?.body).toHaveProperty('negocio', { postId: 101 });

  await openFunctionality('0', 999);
  await screen.findByText(mensagensPadrao.tituloResultadovazio);
  expect(screen.queryByText(/^Vacinação/)).toBeNull();
  expect(screen.getByRole('button', { name: 'Voltar' })).toBeOnTheScreen();
  services.set(DETAIL, { body: { status: false, message: 'Esta notícia foi retirada.' } }, 1);
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Esta notícia foi retirada.');
});

test('a file whose address has expired is shared at the second press, and stays open while the server is in trouble', async () => {
  const withFile = (file: string) => {
    const url = `${services.url}/files/zelumar/${file}.png`;
    return { galeria_arquivos: [{ nome_original: 'Cartaz.png', url }] };
  };
  await open(withFile('vencido'));
  await tapText('Cartaz.png');
  const before = services.received(DETAIL).length;
  services.set(DETAIL, { status: 429 });
  await press('Compartilhar');
  await waitFor(() => expect(openDialogs[0]?.message).toMatch(/tente novamente/));
  await pressOption('OK');
  await waitFor(() => expect(services.received(DETAIL)).toHaveLength(before + 1));
  answer(withFile('logo'));
  await waitFor(() => expect(services.received(DETAIL)).toHaveLength(before + 2), { timeout: 10_000 });
  await act(untilQuiet);
  await press('Compartilhar');
  await waitFor(() => expect(shared).toEqual(['Cartaz.png']));
});

test('a refusal shows its reason; without a success screen an accepted confirmation shows an alert', async () => {
  await open({ metaDados: [place] }, '502');
  const earlier = services.received(CONFIRM).length;
  services.set(CONFIRM, { status: 409, body: { message: 'Evento lotado.' } });
  await press('CONFIRMAR PRESENÇA', 2);
  await screen.findByText('Evento lotado.');
  expect(
    services
      .received(CONFIRM)
      .slice(earlier)
      .map(({ body }) => body),
  ).toEqual([expect.objectContaining({ negocio: { postId: 7 } })]);
  await press('Entendi');

  services.set(CONFIRM, { status: 200, body: {} });
  services.set(DETAIL, 'down');
  await press('CONFIRMAR PRESENÇA');
  await screen.findByText('Presença confirmada!');
  await press('Entendi');
  await screen.findByText('Atualizando...');
  expect(screen.getByRole('button', { name: /^CONFIRMADO EM \d/ })).toBeDisabled();
  answer({ metaDados: [place], confirmacaoPresenca: { confirmacao: true } });
  await leaveFor(120);
  expect(await screen.findByRole('button', { name: 'CONFIRMADO EM -' })).toBeDisabled();
});

test('a podcast plays on if its address is signed anew, and takes the new one after a failure', async () => {
  const opened: { src: string; element: EventTarget }[] = [];
  class Sound extends EventTarget {
    readyState = 1;
    constructor(src: string) {
      super();
      opened.push({ src, element: this });
    }
    play = async () => {};
    removeAttribute() {}
    load() {}
  }
  Object.assign(globalThis, { Audio: Sound });
  const podcast = (url: string) => ({ formato: 3, podcast: { url } });
  await open({ ...podcast('a.mp3?signed=1'), conteudo: 'antes' });
  await screen.findByText('antes');
  answer({ ...podcast('a.mp3?signed=2'), conteudo: 'depois' });
  await leaveFor(120);
  await screen.findByText('depois');
  expect(opened.map(({ src }) => src)).toEqual(['a.mp3?signed=1']);
  await act(() => void opened[0].element.dispatchEvent(new Event('error')));
  await press('Reproduzir');
  expect(opened.map(({ src }) => src)).toEqual(['a.mp3?signed=1', 'a.mp3?signed=2']);
});

test('a video plays on if its address is signed anew; after a failure it takes the next one, also a later one', async () => {
  const signed = (time: number) => ({
    formato: 4,
    video: { video_url: `a.mp4?signed=${time}` },
    conteudo: `texto ${time}`,
  });
  const player = () => screen.container.queryAll(({ type }) => String(type) === 'video')[0].props;
  const fail = () => act(() => player().onError());
  const renew = async (time: number) => {
    answer(signed(time));
    await leaveFor(120);
    await screen.findByText(`texto ${time}`);
  };
  await open(signed(1));
  await screen.findByText('texto 1');
  await renew(2);
  expect(player().src).toBe('a.mp4?signed=1');
  await fail();
  expect(player().src).toBe('a.mp4?signed=2');
  await fail();
  await renew(3);
  expect(player().src).toBe('a.mp4?signed=3');
});

test('the back button does nothing while a confirmation is being sent, and then leads to the list', async () => {
  await openFunctionality('505');
  await screen.findByText('Próximos eventos');
  await open({ metaDados: [place] }, '505');
  const earlier = services.received(CONFIRM).length;
  services.set(CONFIRM, { status: 200, body: {} });
  const taps = ['CONFIRMAR PRESENÇA', 'Voltar'].map((name) => screen.getByRole('button', { name }).props.onClick);
  await act(() => {
    for (const tap of taps) tap({});
  });
  await waitFor(() => expect(services.received(CONFIRM)).toHaveLength(earlier + 1));
  await screen.findByText('Presença confirmada!');
  await goBack();
  expect(screen.getByText('Próximos eventos')).toBeVisible();
});
