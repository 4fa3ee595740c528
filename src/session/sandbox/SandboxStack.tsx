import { createStack } from '../../ui/frame/createStack';
import { EsqueciSenhaAppSandbox } from './EsqueciSenhaAppSandbox';
import { IdentificacaoAppSandbox } from './IdentificacaoAppSandbox';
import type { SandboxRoutes } from './routes';
import { SelecaoConfigClienteAppSandbox } from './SelecaoConfigClienteAppSandbox';

const Stack = createStack<SandboxRoutes>();

/** Where an operator's staff log in and choose which operator's application to run. */
export function SandboxStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="IdentificacaoAppSandbox" component={IdentificacaoAppSandbox} />
      <Stack.Screen name="SelecaoConfigClienteAppSandbox" component={SelecaoConfigClienteAppSandbox} />
      <Stack.Screen name="EsqueciSenhaAppSandbox" component={EsqueciSenhaAppSandbox} />
    </Stack.Navigator>
  );
}
