/*
 * Logs an operator's staff in to the sandbox and lists the applications that they may preview. A
 * successful login returns a signed token that holds the login, and the list route reads it back
 * and looks the person up again. Wrong entries in the login forms are answered in the body through
 * no, whereas a token that leads to no person ends in a 401.
 */
import { readBuildSettings } from '../../../settings/index.ts';
import { operators } from '../../data/operators.ts';
import { staff } from '../../data/staff.ts';
import type { Feature } from '../../server/feature.ts';
import { Refusal, route } from '../../server/route.ts';
import { readToken, signToken } from '../../server/tokens.ts';
import { readForm } from '../forms/access.ts';

const base = '/privado/vexo/painel_publico/v1';
const headers = { instancia_aplicacao: ['1'] };
/**
 * Read once when the module loads, so the environment variables must be set before it is imported.
 * The ids are those of the production environment, whichever one is running.
 */
const { idFormLoginSandbox, idFormRecuperarSenhaSandbox } = readBuildSettings(process.env).environments.production;

/** A refusal. The platform's own services answer with status 200 and put the refusal into the body. */
const no = (message: string) => ({ status: false, message });

/**
 * The key serves to filter by the person's operators and is taken out again before the answer is
 * sent.
 */
const applications = operators.map(({ key, aplicacao: { bundle, operadoraNome } }) => ({
  key,
  descricao: operadoraNome,
  bundle_mobile: bundle,
  // Operators may leave these out, so one of the samples does.
  ...(key === 'zelumar' && { bundle_aplicacao_android: bundle, bundle_aplicacao_ios: bundle }),
}));

/** An operator's staff choose the application that they preview. */
export const sandboxFeature = (): Feature => ({
  routes: [
    route({
      name: 'sandboxLogin',
      method: 'POST',
      path: `${base}/gan/login`,
      headers,
      body: 'record',
      handle: ({ payload }) => {
        const { operadora, login, senha } = readForm(idFormLoginSandbox, payload);
        // What was typed is put in lower case but the stored login is not, so logins in the staff
        // data must be in lower case to be found.
        const person = staff.find((one) => one.login === login.toLowerCase() && one.operadora === operadora);
        // For an unknown person the left side is undefined, so a wrong login and a wrong password
        // get the same message.
        if (person?.senha !== senha) return no('Operadora, login ou senha incorretos.');
        return { status: true, message: '', data: { token: signToken('sandbox', { login: person.login }) } };
      },
    }),
    route({
      name: 'sandboxPassword',
      method: 'POST',
      path: `${base}/gan/login/forgot_password`,
      headers,
      body: 'record',
      handle: ({ payload }) => {
        const { login } = readForm(idFormRecuperarSenhaSandbox, payload);
        if (!staff.some((one) => one.login === login.toLowerCase())) return no('Não encontramos este login.');
        return { status: true, message: 'Enviamos as instruções para o seu e-mail.' };
      },
    }),
    route({
      name: 'sandboxApplications',
      path: `${base}/gpu/aplicacoes`,
      headers: { ...headers, authorization: [] },
      handle: ({ headers: { authorization = '' } }) => {
        // When no login can be read, this is undefined, which matches nobody in the staff data and
        // leads to the 401 below.
        const login = readToken('sandbox', authorization)?.login;
        const person = staff.find((one) => one.login === login);
        if (!person) throw new Refusal(401, 'Seu acesso ao sandbox terminou. Entre de novo.');
        const own = applications.filter(({ key }) => person.operators.includes(key));
        return { status: true, data: own.map(({ key: _key, ...application }) => application) };
      },
    }),
  ],
});
