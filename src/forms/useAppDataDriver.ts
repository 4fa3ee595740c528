import { AppDataDriver } from '../../pellumo';
import type { CustomKeyField, FormValues } from '../../quillary';
import { useFuncionalidade } from '../core/functionalities';
import { type DataStore, findContractByID, findDadosBeneficiario, formatDataStore, useLogin } from '../core/member';
import { getBeneficiarios } from '../core/member/slice';
import {
  type Beneficiario,
  type Contrato,
  EnumPerfilUsuario,
  type Perfil,
  type UsuarioLogado,
} from '../core/member/types';
import { useSelector } from '../core/store';

/** The person that the member chose for a request or an appointment. */
interface BeneficiarioSelecionado {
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

/** All data that a form's fields can ask for. Data from the screen replace those of the session. */
function gatherMemberData(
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

/** The form's fields, the person whom the form is about, and further data for the fields. */
interface PedidoFormatacao extends DataStore {
  camposFormbuiler: readonly CustomKeyField[];
  beneficiarioSelecionado?: BeneficiarioSelecionado;
}

const driver = new AppDataDriver();

/** Gives a function that builds the `json` with the member's data for a form. */
export function useAppDataDriver(idFuncionalidade?: string) {
  const { contratos, getDadosPerfil, getDadosUsuarioLogado } = useLogin();
  const beneficiarios = useSelector(getBeneficiarios);
  const chavePerfil = useFuncionalidade(idFuncionalidade).getInfoFuncionalidade()?.perfilUsuario;

  const formatJSON = ({ camposFormbuiler, beneficiarioSelecionado, ...adicionais }: PedidoFormatacao): FormValues => {
    const perfil = chavePerfil ? getDadosPerfil(chavePerfil) : null;
    const sessao = { usuarioLogado: getDadosUsuarioLogado(), beneficiarios, contratos, chavePerfil, perfil };
    const data = gatherMemberData(sessao, beneficiarioSelecionado, adicionais);
    return driver.mapKeyCustomValues(camposFormbuiler, formatDataStore(data));
  };
  return { formatJSON };
}
