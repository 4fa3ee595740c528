import { useStackNavigation } from '../../core/navigation/routes';
import { SucessoComponent } from '../../ui/feedback';

/** The end of a password's recovery. No other screen is open, and the login replaces this one. */
export function SucessoPage() {
  const { replace } = useStackNavigation();
  return (
    <SucessoComponent
      titulo="Senha redefinida!"
      mensagem="Tudo certo! Agora você já pode acessar sua conta usando a senha recém criada."
      textoBotao="ACESSAR MINHA CONTA"
      callback={() => replace('Login')}
    />
  );
}
