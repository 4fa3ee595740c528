import { type DataStore, findContractByID, findDadosBeneficiario } from '../core/member';
import {
  type Beneficiario,
  type Contrato,
  EnumPerfilUsuario,
  type Perfil,
  type UsuarioLogado,
} from '../core/member/types';

/** The person that the member chose for a request or an appointment. */
export interface BeneficiarioSelecionado {
  chaveUnica?: string;
  numeroContrato?: string;
}

/** What the session knows of the member. */
interface Sessao {
  usuarioLogado: UsuarioLogado;
  beneficiarios?: Beneficiario[];
  contratos?: Contrato[];
  /** The profile with which the functionality is used. */
  chavePerfil?: string;
  perfil?: Perfil | null;
}

/** All that a form can be filled from. What the screen adds takes the place of the session's. */
export function gatherMemberData(
  { usuarioLogado, beneficiarios, contratos, chavePerfil, perfil }: Sessao,
  { chaveUnica, numeroContrato }: BeneficiarioSelecionado = {},
  adicionais: DataStore = {},
): DataStore {
  const { perfis, ...semPerfis } = usuarioLogado;
  const contrato = numeroContrato ? findContractByID(contratos, numeroContrato) : undefined;
  const beneficiario = findDadosBeneficiario(chaveUnica, beneficiarios, numeroContrato);
  const isPerson = chaveUnica && chavePerfil === EnumPerfilUsuario.beneficiario;
  const dadosPerfil = isPerson ? beneficiario : perfil?.dadosPerfil;

  return {
    usuarioLogado: semPerfis,
    ...adicionais,
    ...(chaveUnica && { beneficiario: { beneficiario, contrato } }),
    usuario: {
      ...adicionais.usuario,
      ...(numeroContrato && { contrato }),
      ...(chavePerfil && { perfil: perfil ? { [chavePerfil]: dadosPerfil } : {} }),
    },
  };
}
