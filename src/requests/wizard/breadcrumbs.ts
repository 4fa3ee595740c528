import { hasValidUser } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import { findTitulo } from './accessors';
import { getConfigTemplateSolicitacao } from './slice';
import { EnumTipoStepSolicitacao, type StepSolicitacao } from './types';

export interface Crumb {
  /** "formStep" is the form that belongs to the chosen kind of request. */
  step: number | 'formStep';
  tipo?: string;
  label?: string;
  /** The member has reached it. */
  status: boolean;
}

interface Position {
  current: number;
  /** The member is filling in the form of the chosen kind of request. */
  formPage: boolean;
  isLogged: boolean;
}

const { encerramento, grupoFamiliar, identificacao, termoDeUso, tipoSolicitacao } = EnumTipoStepSolicitacao;

const handlerLabel = (step: StepSolicitacao, isBehind: boolean) =>
  step.tipo === grupoFamiliar && isBehind ? step.data?.nome : findTitulo(step);

function toCrumbs(step: StepSolicitacao, index: number, { current, formPage, isLogged }: Position): Crumb[] {
  const { tipo } = step;
  if (tipo === termoDeUso || tipo === encerramento || (tipo === identificacao && isLogged)) return [];
  const isBehind = index < current;
  const own = { step: index, tipo, label: handlerLabel(step, isBehind), status: index <= current };

  const chosen = step.data?.formulario;
  const form = (isBehind || formPage) && chosen?.titulo ? chosen : step.formulario;
  if (tipo !== tipoSolicitacao || !form?.idForm) return [own];
  return [own, { step: 'formStep', tipo, label: form.titulo, status: isBehind || (index === current && formPage) }];
}

/** The items of the breadcrumb; none if it isn't shown. */
export function getCrumbs(steps: StepSolicitacao[], position: Position): Crumb[] {
  if (steps[position.current]?.tipo === termoDeUso) return [];
  const crumbs = steps.flatMap((step, index) => toCrumbs(step, index, position));
  return crumbs.length > 1 || crumbs[0]?.tipo === tipoSolicitacao ? crumbs : [];
}

/** The breadcrumb's items for a step of the current template, and the index of the member's own. */
export function useBreadcrumbs(step: number, formPage: boolean) {
  const { steps = [] } = useSelector(getConfigTemplateSolicitacao);
  const crumbs = getCrumbs(steps, { current: step, formPage, isLogged: useSelector(hasValidUser) });
  return { crumbs, current: crumbs.findIndex((crumb) => crumb.step === (formPage ? 'formStep' : step)) };
}
