import type { ReactNode } from 'react';
import { DinamicHeader, KeyboardRoom, LoadingOpacity } from '../../components';
import { useSelector } from '../../core/store';
import { Screen } from '../../ui/layout';
import { getSendingSolicitacao } from './slice';

interface WizardPageProps {
  title?: string;
  breadcrumb?: ReactNode;
  children: ReactNode;
}

/** The page of a step. All of it is covered while the request is being sent. */
export function WizardPage({ title, breadcrumb, children }: WizardPageProps) {
  const sending = useSelector(getSendingSolicitacao);
  return (
    <Screen>
      <DinamicHeader title={title} />
      {breadcrumb}
      <KeyboardRoom>{children}</KeyboardRoom>
      <LoadingOpacity carregando={sending} />
    </Screen>
  );
}
