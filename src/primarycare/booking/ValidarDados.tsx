import { ContactFormScreen } from '../../appointments/views/steps';
import { useDispatch, useSelector } from '../../core/store';
import { getFormularios, getTextos } from '../config';
import type { APSScreenProps } from '../routes';
import { getBeneficiario, getTipoAgenda, setDadosContato } from '../slice';
import { isInPerson, isRemote } from './kind';

export function ValidarDados({ navigation }: APSScreenProps<'ValidarDados'>) {
  const dispatch = useDispatch();
  const textos = useSelector(getTextos);
  const { idFormValidarDados } = useSelector(getFormularios);
  const beneficiario = useSelector(getBeneficiario);
  const tipoAgenda = useSelector(getTipoAgenda);

  const goOn = (answers: object) => {
    // The member may have left while the form waited for a look-up.
    if (!navigation.isFocused()) return;
    dispatch(setDadosContato(answers));
    if (isInPerson({ tipoAgenda })) navigation.navigate('LocalAtendimento');
    if (isRemote({ tipoAgenda })) navigation.navigate('ListaProfissionais');
  };

  return (
    <ContactFormScreen
      idForm={idFormValidarDados}
      beneficiario={beneficiario}
      title={textos.tituloTelaValidarDados}
      subtitle={textos.subtituloTelaValidarDados}
      button={textos.textoBotaoTelaValidarDados}
      onSubmit={goOn}
    />
  );
}
