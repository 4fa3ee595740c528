import { createStack } from '../../ui/frame/createStack';
import { EsqueciSenhaAppSandbox } from './EsqueciSenhaAppSandbox';
import { IdentificacaoAppSandbox } from './IdentificacaoAppSandbox';
import type { SandboxRoutes } from './routes';
import { SelecaoConfigClienteAppSandbox } from './SelecaoConfigClienteAppSandbox';

const Stack = createStack<SandboxRoutes>();

/** An operator's staff log in and choose the application that the sandbox then runs as. */
export function SandboxStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="IdentificacaoAppSandbox" component={IdentificacaoAppSandbox} />
      <Stack.Screen name="SelecaoConfigClienteAppSandbox" component={SelecaoConfigClienteAppSandbox} />
      <Stack.Screen name="EsqueciSenhaAppSandbox" component={EsqueciSenhaAppSandbox} />
    </Stack.Navigator>
  );
}
