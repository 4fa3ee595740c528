import { useReplace } from '../../core/navigation/useReplace';
import type { Talvez } from '../../core/types';
import type { APSRoutes } from '../routes';
import { send } from '../send';
import { FormScreen } from './FormScreen';

interface RecordFormProps {
  idForm: Talvez<string>;
  rota: 'realizarAtividade' | 'indicadoresResposta';
  /** What the answers are about; they follow these fields in the body. */
  ids: object;
  tituloSucesso: string;
}

/** The form of an activity or of an indicator. The success screen takes its place. */
export function RecordForm({ idForm, rota, ids, tituloSucesso }: RecordFormProps) {
  const replace = useReplace<APSRoutes>();
  const record = async (formData: object[]) => {
    const { status, data } = await send<{ mensagem?: string }>(rota, { ...ids, formData });
    if (status) replace('SucessoRegistroIndicador', { titulo: tituloSucesso, mensagem: data?.mensagem });
  };
  return <FormScreen title="Formulário" idForm={idForm} button="ENVIAR" onSend={record} />;
}
