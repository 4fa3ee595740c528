import { fireEvent, screen } from '@testing-library/react-native';
import { Sans } from '../components';
import { draw } from '../ui/testing';
import { composeApplication } from './composition';
import { ErrorBoundary } from './ErrorBoundary';

const failure = new Error('Sem dados');
let isBroken = true;
function Page() {
  if (isBroken) throw failure;
  return <Sans>Pronto</Sans>;
}

test('an error while drawing is reported, and the member can try again', async () => {
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  await composeApplication();
  await draw(
    <ErrorBoundary>
      <Page />
    </ErrorBoundary>,
  );
  expect(screen.getByRole('header')).toHaveTextContent('Erro Inesperado');
  expect(reported).toHaveBeenCalledWith(failure);
  await fireEvent.press(screen.getByText('TENTAR NOVAMENTE'));
  expect(screen.getByText('Erro Inesperado')).toBeVisible();
  isBroken = false;
  await fireEvent.press(screen.getByText('TENTAR NOVAMENTE'));
  expect(screen.getByText('Pronto')).toBeVisible();
});
