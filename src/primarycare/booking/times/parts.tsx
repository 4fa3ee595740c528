import { EmptyList } from '../../../components';
import { useDispatch, useSelector } from '../../../core/store';
import { getTextos } from '../../config';
import { useAPSNavigation } from '../../routes';
import { setProfissional } from '../../slice';
import type { Horario, Profissional } from './types';

export const stripStyle = { marginBottom: 10 };

export const startOf = ({ dataHoraInicial }: Horario) => dataHoraInicial;

export function SemHorarios() {
  const textos = useSelector(getTextos);
  return <EmptyList titulo={textos.tituloVazioHorarios} mensagem={textos.textoVazioHorarios} />;
}

export function useChooseTime() {
  const dispatch = useDispatch();
  const navigation = useAPSNavigation();
  return ({ id }: Profissional, { idAgenda, dataHoraInicial }: Horario) => {
    if (!navigation.isFocused()) return;
    dispatch(setProfissional({ idProfissional: id, idAgenda, dataHora: dataHoraInicial }));
    navigation.navigate('ConfirmaConsulta');
  };
}
