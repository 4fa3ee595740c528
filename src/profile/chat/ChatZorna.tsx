import { ErrorComponent, LoadingScreen, ScreenFrame } from '../../components';
import { updateConfig } from '../../core/config';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig } from '../../core/hooks';
import { useDispatch } from '../../core/store';
import { Screen } from '../../ui/layout';
import { ChatZornaInstancia } from './ChatZornaInstancia';
import { useChatAddress } from './useChatAddress';

interface ParametrosChat {
  /** A secret: never logged or shown. */
  tokenInstanciaChat: string;
  aws: { regiaoBucketS3?: string };
}

/** The page brings its own header; until there is one, ours leads back. */
export function ChatZorna() {
  const dispatch = useDispatch();
  const config = useConfig<ParametrosChat>(EnumFuncionalidade.ChatZorna, { clearOnClose: true });
  const { tokenInstanciaChat, aws } = config.parametrosFuncionalidade ?? {};
  const uri = useChatAddress(tokenInstanciaChat, EnumFuncionalidade.ChatZorna);

  if (!config.configurado || !uri) {
    return (
      <ScreenFrame config={config} skeleton={<LoadingScreen />}>
        <ErrorComponent callback={() => dispatch(updateConfig())} />
      </ScreenFrame>
    );
  }
  return (
    <Screen>
      <ChatZornaInstancia uri={uri} tokenInstancia={tokenInstanciaChat} regiaoBucketS3={aws?.regiaoBucketS3} />
    </Screen>
  );
}
