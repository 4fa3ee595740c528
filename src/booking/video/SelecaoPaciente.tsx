import type { ComponentProps } from 'react';
import { type MembroFamiliar, setResponsavelAtendimento } from '../../appointments';
import { getChaveUnica, getDadosPessoaisUsuarioLogado } from '../../core/member/slice';
import { store } from '../../core/store';
import { findOwnRecord } from '../../ui/people';
import { PatientScreen } from '../PatientScreen';
import { useBookingNavigation } from '../routes';

/** The logged-in member as a patient. If they aren't a beneficiary, the session has only a key and a name. */
function getOwnRecord(...[state, ...patient]: Parameters<typeof findOwnRecord>): MembroFamiliar {
  const own = findOwnRecord(state, ...patient);
  if (!own) {
    const chaveUnica = getChaveUnica(state);
    return { id: chaveUnica, chaveUnica, nome: getDadosPessoaisUsuarioLogado(state)?.nome };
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
  const goOn: ComponentProps<typeof PatientScreen>['onChosen'] = ({ numeroContrato }, grupo) => {
    const beneficiario = getOwnRecord(store.getState(), grupo, numeroContrato);
    store.dispatch(setResponsavelAtendimento(beneficiario));
    navigation.navigate('ValidarDados', { beneficiario, showBreadcrumbs: true });
  };
  return <PatientScreen onChosen={goOn} />;
}
