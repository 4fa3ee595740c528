import { type ComponentProps, type PropsWithChildren, useState } from 'react';
import { getLoadingUser } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import type { Textos } from '../../core/types';
import { Button } from '../../ui/button';
import { AccessFormPage } from './AccessFormPage';
import { LoginLogo } from './LoginLogo';
import { TermsLine } from './TermsLine';
import type { AccessForm } from './useAccessForm';

interface SignInPageProps extends PropsWithChildren {
  form: AccessForm;
  textos?: Textos;
  termos: Omit<ComponentProps<typeof TermsLine>, 'accepted' | 'onChange'>;
  onSend: () => void;
}

/** A form whose answers sign a member in, once the terms are accepted; its children are the other ways. */
export function SignInPage({ form, textos, termos, onSend, children }: SignInPageProps) {
  const signingIn = useSelector(getLoadingUser);
  const [accepted, setAccepted] = useState(false);
  return (
    <AccessFormPage
      form={form}
      topo={<LoginLogo />}
      cabecalho={textos?.cabecalho}
      rodape={textos?.rodape}
      carregando={signingIn}
    >
      <TermsLine {...termos} accepted={accepted} onChange={setAccepted} />
      <Button size="grande" disabled={!accepted} onPress={onSend}>
        {textos?.botaoEnviar}
      </Button>
      {children}
    </AccessFormPage>
  );
}
