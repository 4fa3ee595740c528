import { inDays } from '../services/helpers/dates.ts';
import { expect, test } from './journey.ts';
import { button, openFunctionality, tap } from './steps.ts';

const SAVE = 'kxHub/consultas/marcar';

test('a member books at an open place on a far day, and finds the appointment', async ({ openAs, services }) => {
  test.slow();
  const [year, month, day] = inDays(16).split('-');
  const page = await openAs('marina');
  await openFunctionality(page, 'Minhas consultas');
  await tap(page, /^Nova consulta$/i);
  await tap(page, /Consulta presencial$/);
  await tap(page, 'LI E ACEITO OS TERMOS');
  await tap(page, /Caio/);
  await expect(page.getByRole('textbox', { name: /E-mail/ })).toHaveValue('caio@correio.example');
  await page.getByRole('textbox', { name: /Celular/ }).fill('48991234567');
  await tap(page, 'Continuar');
  await tap(page, 'Cardiologia');
  await tap(page, 'Retorno');
  await tap(page, /^Qualquer local/);
  await tap(page, /Ver mais/);
  const monthName = new Date(Number(year), Number(month) - 1).toLocaleDateString('pt-BR', { month: 'long' });
  await tap(page, new RegExp(`\\b${Number(day)} de ${monthName} .* com horários livres$`, 'i'));
  await tap(page, /Dr\. Anselmo/);
  await tap(page, '20:30');
  await expect(page.getByText('Avenida das Gaivotas, 1200', { exact: true }).last()).toBeVisible();

  services.set(SAVE, 'errorPage', 1);
  await tap(page, 'Confirmar agendamento');
  await tap(page, 'Entendi');
  await tap(page, 'Confirmar agendamento');
  await expect(page.getByRole('heading', { name: 'Consulta agendada' })).toBeVisible();
  await expect(page.getByText(`${day}/${month}/${year} - 20:30`)).toBeVisible();
  await expect(page.getByText('(48) 99123-4567')).toBeVisible();
  await expect(page.getByText('Dica: notificações')).toBeVisible();
  await tap(page, 'OK');
  await tap(page, 'Concluir');

  await tap(page, 'Próximas');
  await tap(page, /^Beneficiário/);
  await page.getByRole('checkbox', { name: /Caio/ }).first().click();
  await expect(button(page, /^Cardiologia Dr\. Anselmo.*Paciente: Caio/)).toBeVisible();
});
