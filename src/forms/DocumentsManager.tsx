import { type DocumentsManagerProps, DocumentsManager as Panel, type UploadedDoc } from '../../kelvardi';
import { getCorPrimariaAplicacao } from '../core/colourScheme/slice';
import { ENVIROMENT, getBundleId, getConfigAWS, getInstaciaApp } from '../core/config';
import { getTokenUsuarioLogado } from '../core/member/slice';
import { useSelector } from '../core/store';

interface Props extends Omit<DocumentsManagerProps, 'primaryColor' | 'enviroment' | 'authConfig' | 'onFinish'> {
  /** Each time that it turns true, a fresh panel opens with the inputs of that moment. */
  showUplodComponent?: boolean;
  onFinishUpload(docs: UploadedDoc[]): void;
}

/** The upload panel with what the application knows: its colour, the session and, unless given, the operator's bucket. */
export function DocumentsManager({ showUplodComponent, awsS3Config, onFinishUpload, ...props }: Props) {
  const primaryColor = useSelector(getCorPrimariaAplicacao);
  const authorization = useSelector(getTokenUsuarioLogado);
  const aws = useSelector(getConfigAWS);
  if (!showUplodComponent) return null;
  return (
    <Panel
      {...props}
      primaryColor={primaryColor}
      enviroment={ENVIROMENT}
      authConfig={{ bundle: getBundleId(), authorization, instancia_aplicacao: getInstaciaApp() }}
      awsS3Config={awsS3Config ?? aws}
      onFinish={onFinishUpload}
    />
  );
}
