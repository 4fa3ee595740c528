import { EnumPerfilUsuario } from '../core/member/types';
import { useLogin } from '../core/member/useLogin';
import type { Talvez } from '../core/types';

interface DadosCooperado {
  chaveUnica?: Talvez<string>;
  nome?: Talvez<string>;
  titulo?: Talvez<string>;
  dadosConselho?: Talvez<{ numero?: Talvez<string | number> }>;
  contato?: Talvez<{ telefoneCelular?: Talvez<string>; email?: Talvez<string> }>;
  [campo: string]: unknown;
}

/** The doctor's fields in the requests about events. A field that the profile lacks is left out of the request. */
export function useCamposCooperado() {
  const dados: Talvez<DadosCooperado> = useLogin().getDadosPerfil(EnumPerfilUsuario.cooperado)?.dadosPerfil;
  return {
    nome: dados?.nome ?? undefined,
    titulo: dados?.titulo ?? undefined,
    chaveCooperado: dados?.chaveUnica ?? undefined,
    numeroConselhoRegional: dados?.dadosConselho?.numero ?? undefined,
    celular: dados?.contato?.telefoneCelular ?? undefined,
    email: dados?.contato?.email ?? undefined,
  };
}
