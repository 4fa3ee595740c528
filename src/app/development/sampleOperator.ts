import { members } from '../../../services/data/members';
import { operators } from '../../../services/data/operators';
import { fetchBundleConfiguracaoSuccess, getBundleConfiguracao } from '../../core/bundle/slice';
import { getConfigAcesso, setConfig } from '../../core/config';
import { BaseApi } from '../../core/http';
import { hasValidUser, setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import type { DadosLogin } from '../../core/member/types';
import { store, useSelector } from '../../core/store';

export const sampleOperators = operators.map(({ key, aplicacao: { operadoraNome = key, bundle } }) => ({
  key,
  operadoraNome,
  bundle,
}));

/** Switches the application to this operator's colours, texts and functionalities. */
export function chooseOperator(bundle: string): void {
  store.dispatch(setLogoutSuccess());
  store.dispatch(fetchBundleConfiguracaoSuccess(bundle));
  store.dispatch(setConfig());
}

/** Chooses the operator whose name is in the page's address, or else the first one. */
export function chooseOwnOperator(): void {
  const name = globalThis.location?.hostname.split('.')[0];
  chooseOperator((sampleOperators.find(({ key }) => key === name) ?? sampleOperators[0]).bundle);
}

/** What the operators' login forms ask for. */
const loginFields: Record<string, string> = { zelumar: 'login', brisalva: 'cpf' };

/** Logs in the operator's first sample member. */
export async function signIn(operator: string): Promise<void> {
  const member = members.find((candidate) => candidate.operator === operator);
  const rota = getConfigAcesso(store.getState())?.login?.rotas?.login;
  if (!member || !rota) return;
  const answers = { [loginFields[operator]]: member.cpf, senha: member.senha };
  const answer = await new BaseApi().doRequest<{ data: DadosLogin }>(rota, {}, answers);
  if (answer.status) store.dispatch(setLoginSuccess(answer.data.data));
}

export const signOut = () => store.dispatch(setLogoutSuccess());

export function useSampleOperator() {
  const bundle = useSelector(getBundleConfiguracao);
  const isLogged = useSelector(hasValidUser);
  return { operator: sampleOperators.find((candidate) => candidate.bundle === bundle), isLogged };
}
