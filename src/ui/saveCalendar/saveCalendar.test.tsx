import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { composeApplication } from '../../app/composition';
import { closeAlert } from '../../core/alert';
import { store } from '../../core/store';
import { pressOption } from '../../platform/browser/pressOption';
import { playedCalendars } from '../../platform/calendars/played';
import { Button } from '../button';
import { Alert } from '../overlays';
import { draw } from '../testing';
import { SaveCalendarModal } from '.';

const all = playedCalendars.calendars;
const chooser = () => screen.queryByText('Selecionar calendário');
const press = async (name: string) => fireEvent.press(await screen.findByText(name));

function Host({ data, atOnce = false }: { data?: string; atOnce?: boolean }) {
  const [visible, setVisible] = useState(atOnce);
  return (
    <>
      <Button onPress={() => setVisible(true)}>Salvar</Button>
      <SaveCalendarModal
        titulo="Feira"
        nota="Leve água"
        data={data}
        visible={visible}
        onClose={() => setVisible(false)}
      />
      <Alert />
    </>
  );
}

async function open(answer = 'Permitir') {
  await press('Salvar');
  await act(() => pressOption(answer));
}

beforeAll(() => composeApplication());
beforeEach(() => {
  localStorage.clear();
  store.dispatch(closeAlert());
  Object.assign(playedCalendars, { calendars: all, events: [] });
});

test('a double tap saves the event once, and the next opening loads the calendars again', async () => {
  await draw(<Host data="2027-03-05T22:30:00" />);
  await open();
  const row = await screen.findByRole('button', { name: 'Família' });
  expect(screen.queryByText('Feriados')).toBeNull();
  await act(async () => {
    row.props.onClick({ currentTarget: 1, target: 1, nativeEvent: {} });
    row.props.onClick({ currentTarget: 1, target: 1, nativeEvent: {} });
  });
  await screen.findByText('Evento salvo no calendário do dispositivo');
  const start = '2027-03-06T01:30:00.000Z';
  const texts = { title: 'Feira', description: 'Evento', notes: 'Leve água' };
  expect(playedCalendars.events).toEqual([
    { ...texts, calendarId: 'familia', start, end: start, minutesBefore: [60, 1440] },
  ]);
  expect(chooser()).toBeNull();

  await press('Entendi');
  playedCalendars.calendars = all.filter(({ allowsModifications }) => !allowsModifications);
  await press('Salvar');
  await screen.findByText('Nenhum calendário encontrado');
  await press('Fechar');
  expect(chooser()).toBeNull();
});

test.each([false, true])('after a refused permission the member can try again (open at once: %s)', async (atOnce) => {
  await draw(<Host atOnce={atOnce} />);
  expect(screen.queryByText('Nenhum calendário encontrado')).toBeNull();
  if (!atOnce) await press('Salvar');
  await act(() => pressOption('Não permitir'));
  await screen.findByText('configurações');
  expect(chooser()).toBeNull();
  await press('OK');
  await open();
  await screen.findByText('Pessoal');
});

test.each([
  ['no date', undefined, all],
  ['an unreadable date', 'amanhã', all],
  ['a calendar that has gone', '2027-03-05', []],
])('with %s nothing is saved and the chooser stays', async (_case, data, later) => {
  await draw(<Host data={data} />);
  await open();
  await screen.findByText('Pessoal');
  playedCalendars.calendars = later;
  await press('Pessoal');
  await screen.findByText('Erro ao salvar evento no calendário do dispositivo. Tente novamente');
  await press('Entendi');
  await waitFor(() => expect(chooser()).toBeVisible());
  expect(playedCalendars.events).toEqual([]);
});
