import { lazyScreen } from '../../core/navigation/lazyScreen';
import { Screen } from '../../ui/layout';

const Login = lazyScreen('Login');

/** The login in place of a tab that needs one. Elsewhere it has a header between it and the phone's status bar. */
export const LoginTab = () => (
  <Screen edges={['top']}>
    <Login />
  </Screen>
);
