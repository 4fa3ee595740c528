import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import {
  cleanEspecialidade,
  cleanLocal,
  clockOf,
  type Horario,
  type ProfissionalDoDia,
  searchLocal,
  setAgenda,
  setEspecialidade,
  setLocal,
  setProfissional,
} from '../../appointments';
import { store, useDispatch } from '../../core/store';
import { isInPerson } from '../review/request';
import { useBookingNavigation } from '../routes';
import { removeDia } from './slice';

/**
 * `chosen` has only what the member chose before this step. A chosen time adds its own place and specialty where they
 * are missing; when the member comes back from the review, these are removed again.
 */
export function useHorario() {
  const dispatch = useDispatch();
  const navigation = useBookingNavigation();
  const [chosen] = useState(() => store.getState().minhasConsultas.novaConsulta);
  const isFilledIn = useRef(false);

  const restore = useCallback(() => {
    if (!isFilledIn.current) return;
    isFilledIn.current = false;
    dispatch(chosen.localIndefinido ? cleanLocal() : setLocal({ local: chosen.local }));
    if (chosen.especialidade.id === '') dispatch(cleanEspecialidade());
  }, [dispatch, chosen]);
  useFocusEffect(restore);

  const fillIn = ({ localAtendimento, especialidade }: ProfissionalDoDia) => {
    const idLocal = localAtendimento?.id;
    if (chosen.localIndefinido || (chosen.nomeProfissional && idLocal !== chosen.local.id)) {
      dispatch(cleanLocal());
      if (isInPerson(chosen)) dispatch(searchLocal({ idLocal }));
    }
    if (chosen.especialidade.id === '' && especialidade)
      dispatch(setEspecialidade({ id: especialidade.id, descricao: especialidade.descricao }));
    isFilledIn.current = true;
  };

  const choose = (profissional: ProfissionalDoDia, { idAgenda, dataHora }: Horario) => {
    if (!navigation.isFocused()) return;
    const { id, nome, conselho, localAtendimento, urlFoto } = profissional;
    fillIn(profissional);
    dispatch(setProfissional({ id, nome, conselho, localAtendimento, urlFoto }));
    dispatch(setAgenda({ idAgenda, dataHora }));
    dispatch(removeDia());
    navigation.navigate('RevisarConsulta');
  };

  return { chosen, startOf: ({ dataHora }: Horario) => clockOf(dataHora, isInPerson(chosen)), choose };
}
