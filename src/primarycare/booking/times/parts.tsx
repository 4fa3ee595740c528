import { clockOf } from '../../../appointments';
import { EmptyList } from '../../../components';
import { useDispatch, useSelector } from '../../../core/store';
import { getTextos } from '../../config';
import { useAPSNavigation } from '../../routes';
import { getTipoAgenda, setProfissional } from '../../slice';
import { isInPerson } from '../kind';
import type { Horario, Profissional } from './types';

export const stripStyle = { marginBottom: 10 };

export function SemHorarios() {
  const textos = useSelector(getTextos);
  return <EmptyList titulo={textos.tituloVazioHorarios} mensagem={textos.textoVazioHorarios} />;
}

export function useHorario() {
  const dispatch = useDispatch();
  const navigation = useAPSNavigation();
  const inPerson = isInPerson({ tipoAgenda: useSelector(getTipoAgenda) });
  const startOf = ({ dataHoraInicial }: Horario) => clockOf(dataHoraInicial, inPerson);
  const choose = ({ id }: Profissional, { idAgenda, dataHoraInicial }: Horario) => {
    if (!navigation.isFocused()) return;
    dispatch(setProfissional({ idProfissional: id, idAgenda, dataHora: dataHoraInicial }));
    navigation.navigate('ConfirmaConsulta');
  };
  return { startOf, choose };
}
