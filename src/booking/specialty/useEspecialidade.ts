import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import {
  cleanEspecialidade,
  cleanTipoServico,
  type Descrito,
  enumIDTipoConsulta,
  fetchProfissionaisAgendas,
  getOrdemLocalEspecialidades,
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
import { toSearch } from '../../platform/text/search';
import { useQuestion } from '../../ui/hooks';
import { useBookingNavigation } from '../routes';

/** The position of specialty and service in the trail. */
export const STEP = 3;

/** Returns the function that opens the next step. */
export function useNextStep() {
  const navigation = useBookingNavigation();
  const ordem = useSelector(getOrdemLocalEspecialidades);
  const tipo = useSelector((state) => state.minhasConsultas.novaConsulta.tipoAgenda.id);
  return () => {
    const needsNoPlace = tipo === enumIDTipoConsulta.Teleconsulta || ordem === 2;
    navigation.navigate(needsNoPlace ? 'ListaProfissionais' : 'LocalAtendimento');
  };
}

export interface Especialidade extends Descrito {
  alerta?: Talvez<string>;
  tipoServico?: Talvez<Servico[]>;
}

const unchosen = { step: STEP, name: 'Especialidade' };

/** Shows the specialty's notice, if it has one, and calls `next` once the member has read it. */
export function useAlertaEspecialidade() {
  const show = useQuestion();
  return ({ descricao, alerta }: { descricao?: string; alerta?: Talvez<string> }, next: () => void) => {
    if (!alerta) return next();
    show({ title: descricao, message: alerta, buttons: [{ text: 'Entendi', style: 'link', onPress: next }] });
  };
}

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

/** Starts a search by a professional's name. The worker then opens the screen with the times that were found. */
export function useSearchByName() {
  const { key: remetente } = useRoute();
  const dispatch = useDispatch();
  const { updateOption } = useBreadcrumbs();
  const rota = useSelector(getRotasMinhasConsultas)?.listaAgendasProfissionais;

  return (nome: string) => {
    const nomeProfissional = toSearch(nome);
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

/** Forgets the choices of this step when it closes, and when a search fails. */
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
