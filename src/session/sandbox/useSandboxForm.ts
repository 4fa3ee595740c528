import { useAlert } from '../../core/alert';
import { getClientKeyFormularioSandbox } from '../../core/sandbox/slice';
import { useSelector } from '../../core/store';
import type { ResponseApi } from '../../core/types';
import type { FormValues } from '../../forms';
import { mensagensPadrao } from '../../ui/feedback';
import { useSingleRun } from '../../ui/hooks';
import { readAnswers, useAccessForm } from '../accessPage';
import type { RespostaSandbox } from './types';

interface Envio<Data> {
  enviar: (answers: FormValues) => Promise<ResponseApi<RespostaSandbox<Data>>>;
  onAccepted: (resposta: RespostaSandbox<Data>) => void;
}

/** A form of the sandbox, with the function that sends it. After a refusal an alert shows, and the answers stay. */
export function useSandboxForm<Data>(idForm: string, { enviar, onAccepted }: Envio<Data>) {
  const { show } = useAlert();
  const form = useAccessForm(idForm, 20, useSelector(getClientKeyFormularioSandbox));

  const warn = (message?: string) => show({ title: 'Atenção', message: message || mensagensPadrao.mensagemErroApi });

  const { running, run } = useSingleRun(async () => {
    try {
      const answers = await readAnswers(form);
      if (!answers) return;
      const { status, message, data } = await enviar(answers);
      if (!status) warn(message);
      else if (!data.status) warn(data.message);
      else onAccepted(data);
    } catch {
      warn();
    }
  });
  return { form, running, run };
}
