/*
 * Answers which people of each of the member's contracts may use the functionality asked for.
 * People are filtered by access once and then grouped by contract number, so a contract in which
 * nobody qualifies still appears, with an empty list.
 */
import { beneficiariosOf } from '../../data/members.ts';
import type { Feature } from '../../server/feature.ts';
import { hub } from '../../server/route.ts';

/** The people of each contract who may use a functionality. */
export const familyFeature = (): Feature => ({
  routes: [
    hub({
      urlBase: 'grupoFamiliar',
      member: true,
      body: { idFuncionalidade: 'text' },
      handle: ({ member, payload }) => {
        const { contratos = [] } = member.payload;
        // A missing or empty list of functionalities means no restriction: such a person may use
        // all of them.
        const may = beneficiariosOf(member.payload).filter(
          ({ acessoFuncionalidade: ids }) => !ids?.length || ids.includes(payload.idFuncionalidade),
        );
        return {
          data: {
            contratos: contratos.map(({ numeroContrato }) => ({
              numeroContrato,
              beneficiarios: may
                .filter(({ dadosDoContrato }) => dadosDoContrato?.numeroContrato === numeroContrato)
                .map(({ chaveUnica }) => ({ chaveUnica })),
            })),
          },
        };
      },
    }),
  ],
});
