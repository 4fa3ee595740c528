import { useNavigation, usePreventRemove } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { DinamicHeader, KeyboardRoom, LoadingOpacity } from '../../components';
import { store, useSelector } from '../../core/store';
import { Screen } from '../../ui/layout';
import { getSendingSolicitacao } from './slice';

interface WizardPageProps {
  title?: string;
  breadcrumb?: ReactNode;
  children: ReactNode;
}

/** The page of a step. All of it is covered while the request is being sent. */
export function WizardPage({ title, breadcrumb, children }: WizardPageProps) {
  const navigation = useNavigation();
  const sending = useSelector(getSendingSolicitacao);
  // Who went back in the middle of the sending would miss the protocol, or lose what they typed if it fails.
  usePreventRemove(sending, ({ data }) => {
    // The closing screen opens before this one is drawn again.
    if (!getSendingSolicitacao(store.getState())) navigation.dispatch(data.action);
  });
  return (
    <Screen>
      <DinamicHeader title={title} />
      {breadcrumb}
      <KeyboardRoom>{children}</KeyboardRoom>
      <LoadingOpacity carregando={sending} />
    </Screen>
  );
}
