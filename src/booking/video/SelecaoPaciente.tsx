import { type MembroFamiliar, setResponsavelAtendimento } from '../../appointments';
import { getDadosUsuarioLogadoSemContrato, getLoggedUserPayload } from '../../core/member/slice';
import { type RootState, store } from '../../core/store';
import { PatientScreen } from '../PatientScreen';
import { useBookingNavigation } from '../routes';

/** The logged-in member as a patient. If they aren't a beneficiary, the session has only a key and a name. */
function getOwnRecord(state: RootState): MembroFamiliar {
  const own = getDadosUsuarioLogadoSemContrato(state);
  if (!own) {
    const { chaveUnica, nome, dadosPessoais, pessoaFisica } = getLoggedUserPayload(state) ?? {};
    return { id: chaveUnica, chaveUnica, nome: nome || dadosPessoais?.nome || pessoaFisica?.nome };
  }
  const { chaveUnica, dadosPessoais, dadosDoPlano, dadosDoContrato, integracao } = own;
  const numeroContrato = dadosDoContrato?.numeroContrato;
  return {
    id: [chaveUnica, numeroContrato].filter(Boolean).join('-'),
    nome: dadosPessoais?.nome,
    matricula: dadosDoPlano?.matricula,
    chaveUnica,
    tipoBeneficiario: dadosDoPlano?.tipoUsuario?.descricao,
    numeroContrato,
    integracao,
  };
}

/** For any patient, the member is the responsible person until they name somebody else. */
export function SelecaoPaciente() {
  const navigation = useBookingNavigation();
  const goOn = () => {
    const beneficiario = getOwnRecord(store.getState());
    store.dispatch(setResponsavelAtendimento(beneficiario));
    navigation.navigate('ValidarDados', { beneficiario, showBreadcrumbs: true });
  };
  return <PatientScreen onChosen={goOn} />;
}
