import type { ResponseApi } from '../../core/types';
import { ErrorComponent, type ErrorComponentProps } from './ErrorComponent';

type FailedResponse = Partial<Pick<ResponseApi, 'internetConnection' | 'statusCode' | 'message'>> &
  Pick<ErrorComponentProps, 'callback' | 'titleScreen' | 'titulo'>;

/** The error view for a failed response; null if the phone is connected and there is no status. */
export function setErrorComponent({
  internetConnection,
  statusCode,
  message,
  callback,
  titleScreen,
  titulo,
}: FailedResponse) {
  if (statusCode === 404) {
    return <ErrorComponent type="vazio" titleScreen={titleScreen} titulo={titulo} mensagem={message} />;
  }
  if (statusCode) {
    return (
      <ErrorComponent type="error" titleScreen={titleScreen} titulo={titulo} mensagem={message} callback={callback} />
    );
  }
  return internetConnection ? null : <ErrorComponent type="internet" callback={callback} />;
}
