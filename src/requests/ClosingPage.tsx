import { SuccessPage } from '../ui/feedback/SuccessPage';

interface ClosingPageProps {
  titulo?: string;
  mensagem?: string;
  protocolo?: string | number | null;
}

/** The end of a request or a survey. It stands alone in its stack, so going back leaves the wizard. */
export function ClosingPage(props: ClosingPageProps) {
  return <SuccessPage {...props} symbol="receipt_long" badge="check_circle" />;
}
