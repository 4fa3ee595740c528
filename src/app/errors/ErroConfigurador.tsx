/*
 * Draws an error page when the stored configuration fails its check, with the message that the
 * check returns. The page's callback dispatches `setConfig`, and while the store reports loading,
 * a loading screen takes the page's place.
 */
import { hasEsquemaCor } from '../../core/colourScheme/slice';
import { getConfigurador, getLoadingConfigurador, hasValidConfigGeral, setConfig } from '../../core/config';
import { useDispatch, useSelector } from '../../core/store';
import { ErrorComponent, imagensHelper, LoadingScreen } from '../../ui/feedback';
import { Screen } from '../../ui/layout';
import { getColors } from '../../ui/theme';

const SIDE = 200;

/** The configuration has arrived, but the application can't be drawn from it. */
export function ErroConfigurador() {
  const dispatch = useDispatch();
  const loading = useSelector(getLoadingConfigurador);
  const { status, mensagem } = hasValidConfigGeral(useSelector(getConfigurador), useSelector(hasEsquemaCor));
  const Image = imagensHelper.img_helper_error;

  // Stands below the hooks, because React needs the same hooks in the same order at each render.
  if (loading) return <LoadingScreen />;
  return (
    <Screen>
      {!status && (
        <ErrorComponent
          titulo="Erro na configuração da aplicação"
          mensagem={mensagem}
          imagem={<Image width={SIDE} height={SIDE} fill={getColors().cinza88} />}
          callback={() => dispatch(setConfig())}
        />
      )}
    </Screen>
  );
}
