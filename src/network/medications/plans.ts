import { passesFilter } from '../../core/helpers/text';
import { asList } from '../../core/helpers/values';
import type { Beneficiario } from '../../core/member/types';
import type { Talvez } from '../../core/types';
import type { GrupoPlanos, PlanoMedicamento } from './types';

type Beneficiarios = Talvez<Beneficiario[]>;

interface SecaoPlanos {
  title?: string;
  subtitle?: string;
  data: PlanoMedicamento[];
}

function withHolders(plano: PlanoMedicamento, beneficiarios: Beneficiario[]): PlanoMedicamento {
  const names = beneficiarios
    .filter(({ dadosDoPlano }) => dadosDoPlano?.idPlano === plano.idPlano)
    .flatMap(({ dadosPessoais }) => dadosPessoais?.nome || []);
  return { ...plano, beneficiarios: names.length > 0 ? names : null };
}

export const handleLista = (grupos: Talvez<GrupoPlanos[]>, beneficiarios: Beneficiarios): SecaoPlanos[] =>
  asList(grupos).map(({ titulo, descricao, planos }) => ({
    title: titulo,
    subtitle: descricao,
    data: asList(planos).map((plano) => withHolders(plano, asList(beneficiarios))),
  }));

/** A section without a matching plan stays in the list, with its title alone. */
export const filterSections = (sections: SecaoPlanos[], filter: string) =>
  sections.map((section) => ({
    ...section,
    data: section.data.filter(({ titulo }) => passesFilter(titulo, filter)),
  }));

/** The plan that is chosen without asking: the one of a sole beneficiary, or the only one on offer. */
export function findOnlyPlan(
  grupos: Talvez<GrupoPlanos[]>,
  beneficiarios: Beneficiarios,
): PlanoMedicamento | undefined {
  if (beneficiarios?.length === 1) {
    const { idPlano, descricao } = beneficiarios[0].dadosDoPlano ?? {};
    return idPlano || idPlano === 0 ? { idPlano, titulo: descricao } : undefined;
  }
  const planos = grupos?.length === 1 ? asList(grupos[0]?.planos) : [];
  return planos.length === 1 ? planos[0] : undefined;
}
