import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, payloads } from '../../app/tabs/testing';
import { goBack, press, startOperator, tapText } from '../../app/testing';
import { getCurrentRoute, navigationRef } from '../../core/navigation/service';
import { openActivity, openHome } from '../testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(async () => {
  await drawTabs(services);
  await openHome();
});
afterAll(() => services.close());

const sent = (route: string) => payloads(services, `programas/${route}`);
const texts = (pattern: RegExp) => screen.getAllByText(pattern).map(({ children }) => children[0]);

async function join(position: number) {
  await fireEvent.press((await screen.findAllByText('INSCREVER'))[position]);
  await press('CONFIRMAR', 2);
}

test('if one list fails, both are hidden until the retry; a full class is refused, another one accepts', async () => {
  services.set('kxHub/programas/turmas', { status: 500, body: { message: 'Sem turmas.' } }, 1);
  await tapText('Cursos');
  await screen.findByText('Sem turmas.');
  expect(screen.queryByText(/^Todos os cursos/)).toBeNull();
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Minhas turmas (1)');
  expect(sent('cursos')).toHaveLength(2);
  expect(texts(/disponíve/)).toEqual([
    '1 turma disponível',
    '3 turmas disponíveis',
    '1 turma disponível',
    '— Turmas indisponíveis',
  ]);

  await tapText('Conviver bem com o diabetes');
  await screen.findByText('0/15');
  await join(1);
  await screen.findByText('Esta turma não tem mais vagas.');
  await press('Ok');
  await join(0);
  await press('CONCLUIDO');
  expect(sent('turma/inscricao').at(-1)).toEqual({ beneficiario: expect.anything(), idCurso: 92, idTurma: 9201 });
  await screen.findByText('Minhas turmas (2)');
  await goBack();
  expect(screen.queryByText('INSCREVER')).toBeNull();
});

test("an enrolment from an activity is sent once, with the activity's ids, and opens the home", async () => {
  await openActivity(107);
  await press('INSCREVER EM CURSO');
  await press('Turma Girassol');
  await screen.findByText('Programação');
  await press('INSCREVER');
  expect(screen.getByText(/^Marina .+, Turma Girassol, Início: \d{2}\/\d{2}\/\d{4}$/)).toBeVisible();
  await press('CANCELAR');
  await join(0);
  await screen.findByText('Sucesso');
  expect(sent('turma/inscricao')).toMatchObject([
    { idAtividade: 107, idAtendimento: 5107, idTipoAtendimento: 30, idCurso: 92, idTurma: 9201 },
  ]);
  await goBack();
  expect(getCurrentRoute()?.name).toBe('ListaAtividades');
});

test('the modules leave out meetings that have none; the detail of a meeting shows its length in hours', async () => {
  const durations = /^[\d.]+[mh]$/;
  await tapText('Cursos');
  await tapText('Turma da manhã');
  await screen.findByText('Boas-vindas');
  expect(texts(durations)).toEqual(['30m', '60m', '1.5h', '60m', '2h']);
  await fireEvent.press(screen.getByRole('tab', { name: 'Módulos' }));
  expect(texts(/^No .* \(2\)$/)).toEqual(['No mercado', 'No fogão']);
  expect(texts(durations)).toEqual(['60m', '60m', '1.5h', '2h']);
  expect(sent('encontros')).toMatchObject([{ idTurma: 9101, origemEncontro: 2 }]);

  await act(() => navigationRef.dispatch(StackActions.push('DetalheEncontro', { idEncontro: 91012 })));
  await screen.findByText('1h');
});
