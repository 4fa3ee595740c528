import { screen } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { draw } from '../../ui/testing';
import { Agendamento } from './Agendamento';

beforeAll(() => composeApplication());

const configFuncionalidade = {
  parametros: { textos: { tituloItemProntoAtendimento: 'Agora', tituloItemAgendamento: 'Marcar' } },
  funcionalidadeVinculadaConfig: { parametros: { ativaFaleComMedico: true, ativaAgendamentoTeleconsulta: true } },
};
const noBooking = { permiteAgendarPresencial: false, permiteAgendarTeleconsulta: false };

test.each([
  [undefined, ['Agora', 'Marcar']],
  [{ permiteProntoAtendimento: false, permiteAgendarPresencial: false }, ['Marcar']],
  // The operator offers no booking in person.
  [{ permiteAgendarPresencial: true, permiteAgendarTeleconsulta: false }, ['Agora']],
  [noBooking, ['Agora']],
  [{ ...noBooking, permiteProntoAtendimento: false }, ['Sem agendamentos próximos']],
])('with the permissions %j the shortcuts show %j', async (configuracoesAgenda, texts) => {
  await draw(
    <Agendamento showVazio configFuncionalidade={configFuncionalidade} configuracoesAgenda={configuracoesAgenda} />,
  );
  expect(screen.getAllByText(/\w/).map(({ props }) => props.children)).toEqual(texts);
});
