import { filledFields } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { ConsultaGravada, DadosNovaConsulta } from './types';

const fill = <Part extends object>(answered: Talvez<Part>, chosen: Part): Part => ({
  ...chosen,
  ...filledFields(answered),
});

/** The booking as the server has recorded it. What its answer leaves out is as the member chose it. */
export function fillGaps(answered: ConsultaGravada, chosen: DadosNovaConsulta) {
  const { nome, conselho } = chosen.profissional;
  const { descricao, servico } = chosen.especialidade;
  return {
    ...answered,
    agenda: fill(answered.agenda, chosen.agenda),
    paciente: fill(answered.paciente, { nome: chosen.paciente.nome }),
    profissional: {
      ...fill(answered.profissional, { nome, conselho }),
      especialidade: fill(answered.profissional?.especialidade, { descricao, servico }),
    },
  };
}
