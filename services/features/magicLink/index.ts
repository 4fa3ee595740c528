import { findMember } from '../../data/members.ts';
import type { Feature, Shared } from '../../server/feature.ts';
import { hub, Refusal } from '../../server/route.ts';
import { readToken } from '../../server/tokens.ts';

/** The link that an operator sends by e-mail logs its member in. */
export const magicLinkFeature = ({ sessions }: Shared): Feature => ({
  routes: [
    hub({
      urlBase: 'validarMagicLink',
      body: { token: 'text' },
      handle: ({ operator, payload }) => {
        const login = readToken('magicLink', payload.token)?.login;
        const member = login === undefined ? undefined : findMember(login);
        if (member?.operator !== operator.key) throw new Refusal(403, 'Este link não vale mais. Peça outro.');
        return { data: { usuarioLogado: sessions.open(member) } };
      },
    }),
  ],
});
