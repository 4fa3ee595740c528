import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import {
  cleanEspecialidade,
  cleanTipoServico,
  type Descrito,
  fetchProfissionaisAgendas,
  getRotasMinhasConsultas,
  limpaNomeProfissional,
  limpaProfissinaisAgendas,
  type Servico,
  setEspecialidade,
  setNomeProfissional,
  useBreadcrumbs,
} from '../../appointments';
import { useAlert } from '../../core/alert';
import { store, useDispatch, useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useBookingNavigation } from '../routes';
import { STEP, useNextStep } from './step';
import { useAlertaEspecialidade } from './useAlertaEspecialidade';

export interface Especialidade extends Descrito {
  alerta?: Talvez<string>;
  tipoServico?: Talvez<Servico[]>;
}

const unchosen = { step: STEP, name: 'Especialidade' };

export function useChooseEspecialidade() {
  const dispatch = useDispatch();
  const navigation = useBookingNavigation();
  const { updateOption } = useBreadcrumbs();
  const afterAlerta = useAlertaEspecialidade();
  const next = useNextStep();

  return (especialidade: Especialidade) => {
    const { id, descricao, tipoServico: servicos } = especialidade;
    dispatch(setEspecialidade({ id, descricao }));
    dispatch(cleanTipoServico());
    dispatch(limpaNomeProfissional());
    updateOption({ step: STEP, name: descricao ?? unchosen.name });
    afterAlerta(especialidade, () => (servicos?.length ? navigation.navigate('ListaServicos', { servicos }) : next()));
  };
}

/** The worker opens the free times that it finds. */
export function useSearchByName() {
  const { key: remetente } = useRoute();
  const dispatch = useDispatch();
  const { updateOption } = useBreadcrumbs();
  const rota = useSelector(getRotasMinhasConsultas)?.listaAgendasProfissionais;

  return (nomeProfissional: string) => {
    const { novaConsulta, loadingProfissionaisAgendas } = store.getState().minhasConsultas;
    if (loadingProfissionaisAgendas) return;
    const { tipoAgenda, paciente } = novaConsulta;
    dispatch(setNomeProfissional(nomeProfissional));
    dispatch(cleanEspecialidade());
    dispatch(cleanTipoServico());
    updateOption(unchosen);
    dispatch(
      fetchProfissionaisAgendas({ remetente, rota, body: { tipoAgenda: tipoAgenda.id, paciente, nomeProfissional } }),
    );
  };
}

/** What the step chose is forgotten when it closes, and when a search fails. */
export function useStepReset() {
  const dispatch = useDispatch();
  const { show } = useAlert();
  const { updateOption } = useBreadcrumbs();
  const error = useSelector((state) => state.minhasConsultas.errorProfissionaisAgendas);

  const endSearch = useCallback(() => void dispatch(limpaProfissinaisAgendas()), [dispatch]);
  const reset = useCallback(() => {
    updateOption(unchosen);
    dispatch(limpaNomeProfissional());
    dispatch(cleanEspecialidade());
  }, [dispatch, updateOption]);

  useEffect(() => reset, [reset]);
  useEffect(() => endSearch, [endSearch]);
  useEffect(() => {
    if (error === null) return;
    reset();
    show({ title: 'Atenção', message: error, buttons: [{ text: 'Entendi', style: 'link', onPress: endSearch }] });
  }, [error, reset, show, endSearch]);
}
