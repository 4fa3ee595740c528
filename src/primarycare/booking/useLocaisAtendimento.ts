import type { Contato } from '../../appointments';
import { asList } from '../../core/helpers/values';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { getIdAtividade } from '../slice';
import type { Codigo } from '../types';
import { useLoader } from '../useLoader';

export interface Local {
  id: Codigo;
  descricao?: string;
  endereco?: Talvez<
    Partial<Record<'cidade' | 'bairro' | 'rua' | 'complemento', Talvez<string>>> & { numero?: Talvez<Codigo> }
  >;
  contatos?: Talvez<Contato[]>;
  alerta?: Talvez<string>;
  quantidadeMedicos?: Talvez<number>;
}

const withoutEmptyContacts = (local: Local): Local => (local.contatos?.length ? local : { ...local, contatos: null });

export function useLocaisAtendimento() {
  const idAtividade = useSelector(getIdAtividade);
  return useLoader('locaisAtendimento', {
    subject: idAtividade,
    payload: { idAtividade },
    select: (answer: Talvez<{ locais?: Local[]; alertaPrincipal?: Talvez<string> }>) => ({
      locais: asList(answer?.locais).map(withoutEmptyContacts),
      alertaPrincipal: answer?.alertaPrincipal,
    }),
  });
}
