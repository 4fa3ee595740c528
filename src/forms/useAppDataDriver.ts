import { AppDataDriver } from '../../pellumo';
import type { CustomKeyField, FormValues } from '../../quillary';
import { useFuncionalidade } from '../core/functionalities';
import { type DataStore, formatDataStore, useLogin } from '../core/member';
import { getBeneficiarios } from '../core/member/slice';
import { useSelector } from '../core/store';
import { type BeneficiarioSelecionado, gatherMemberData } from './memberData';

/** The form's fields, the person that the form is about, and any further data that its fields may name. */
interface PedidoFormatacao extends DataStore {
  camposFormbuiler: readonly CustomKeyField[];
  beneficiarioSelecionado?: BeneficiarioSelecionado;
}

const driver = new AppDataDriver();

/** Makes the `json` that fills a form with the member's data. */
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
