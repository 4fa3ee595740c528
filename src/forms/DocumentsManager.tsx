import { type DocumentsManagerProps, DocumentsManager as Panel, type UploadedDoc } from '../../kelvardi';
import { getCorPrimariaAplicacao } from '../core/colourScheme/slice';
import { ENVIROMENT, getBundleId, getConfigAWS, getInstaciaApp } from '../core/config';
import { getTokenUsuarioLogado } from '../core/member/slice';
import { useSelector } from '../core/store';

interface Props extends Omit<DocumentsManagerProps, 'primaryColor' | 'enviroment' | 'authConfig' | 'onFinish'> {
  /** Opens a new panel each time it becomes true. Later changes of the other props don't reach an open panel. */
  showUplodComponent?: boolean;
  onFinishUpload(docs: UploadedDoc[]): void;
}

/** The upload panel with the operator's colour, the session and, unless another is given, the operator's bucket. */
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
