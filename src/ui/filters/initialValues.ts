/*
 * Prepares a filter for editing: `setInitialValue` decides by `tipo` which choice to start with
 * and which options to offer. Radio and checkbox filters keep their own options and fall back to
 * `padrao`. Contract and family filters get options built from the member's data, and start empty
 * if nothing is chosen.
 */
import type { Beneficiario, Contrato } from '../../core/member/types';
import type { Talvez } from '../../core/types';
import { withId } from './options';
import { type EntradaFamiliar, type FiltroComponent, isFilledList, type OpcaoFiltro } from './records';

/**
 * A choice counts only if its `valor` is truthy, so null and 0 give way to `padrao`. Unlike
 * `withId`, this overwrites an existing id: { id: 9, valor: 3 } becomes { id: 3, valor: 3 }.
 */
export function setInitialValueRadioComponent(selecionado: Talvez<OpcaoFiltro>, padrao: Talvez<OpcaoFiltro>) {
  const opcao = selecionado?.valor ? selecionado : padrao;
  return opcao?.valor ? { ...opcao, id: opcao.valor } : padrao;
}

export const setInitialValueCheckboxComponent = (selecionado: Talvez<OpcaoFiltro[]>, padrao: Talvez<OpcaoFiltro[]>) =>
  (isFilledList<OpcaoFiltro>(selecionado) ? selecionado : (padrao ?? [])).map(withId);

const joinTexts = (...textos: Talvez<string>[]) => textos.filter(Boolean).join(' - ');

export const setInitialValueContratoComponent = (
  selecionado: Talvez<OpcaoFiltro[]>,
  contratos: Talvez<Contrato[]>,
) => ({
  selecionado: setInitialValueCheckboxComponent(selecionado, []),
  opcoes: (contratos ?? []).map(({ descricaoContrato, numeroContrato }) => ({
    descricao: joinTexts(descricaoContrato, numeroContrato),
    valor: numeroContrato,
  })),
});

/**
 * The contract number is part of `valor`, so that a person with two contracts gets two different
 * options: key 7 with contracts 12 and 13 gives 712 and 713.
 */
export const setInitialValueBeneficiarioComponent = (
  selecionado: Talvez<EntradaFamiliar[]>,
  beneficiarios: Talvez<Beneficiario[]>,
) => ({
  selecionado: isFilledList<EntradaFamiliar>(selecionado) ? selecionado.map(withId) : [],
  opcoes: (beneficiarios ?? []).map(({ chaveUnica, dadosPessoais, dadosDoPlano, dadosDoContrato }) => ({
    descricao: joinTexts(dadosPessoais?.nome, dadosDoPlano?.descricao),
    valor: `${chaveUnica}${dadosDoContrato?.numeroContrato ?? ''}`,
    plano: dadosDoPlano?.descricao,
    numeroContrato: dadosDoContrato?.numeroContrato,
  })),
});

/** A copy of a filter for the modal, with its first values. */
export function setInitialValue(
  filtro: FiltroComponent,
  beneficiarios: Talvez<Beneficiario[]>,
  contratos: Talvez<Contrato[]>,
): FiltroComponent {
  switch (filtro.tipo) {
    case 'radio':
      return { ...filtro, selecionado: setInitialValueRadioComponent(filtro.selecionado, filtro.padrao) };
    case 'checkbox':
      return { ...filtro, selecionado: setInitialValueCheckboxComponent(filtro.selecionado, filtro.padrao) };
    case 'contrato':
      // Spread last, so that the member's contracts replace any options the filter had.
      return { ...filtro, ...setInitialValueContratoComponent(filtro.selecionado, contratos) };
    case 'beneficiario':
      return { ...filtro, ...setInitialValueBeneficiarioComponent(filtro.selecionado, beneficiarios) };
    default:
      return { ...filtro };
  }
}
