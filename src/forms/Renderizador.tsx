import { use, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type FormBuilderParams, FormRenderizador } from '../../quillary';
import { InCallContext } from '../core/alert';
import { isEqual } from '../core/helpers/keepEqual';
import { useUnsent } from '../core/navigation/unsent';
import { usePhonesBack, useWayBack } from '../core/navigation/waysBack';
import { useSelector } from '../core/store';
import { Modal } from '../platform/modal';
import { Button } from '../ui/button';
import { ErrorComponent, imagensHelper, LoadingScreen, mensagensPadrao } from '../ui/feedback';
import { Screen } from '../ui/layout';
import { getColors, useStyles } from '../ui/theme';
import { completeParams, getFormDefaults } from './defaults';
import { FormComunicador } from './FormComunicador';
import { countUsers, enterPlace, useOwnPlace } from './openForms';

const SIDE = 120;

function PhonesBack({ onBack }: { onBack: () => void }) {
  usePhonesBack(onBack);
  return null;
}

/** Shows a form or survey in a screen. Loads it, unless the screen says that it has already done so. */
export function Renderizador({ params: given }: { params: FormBuilderParams }) {
  const params = useOwnPlace(given);
  const styles = useStyles(getStyles);
  const defaults = useSelector(getFormDefaults, isEqual);
  const [loaded, setLoaded] = useState(Boolean(params.formCarregado));
  const [failed, setFailed] = useState(false);
  const completed = completeParams(defaults, params);

  const load = async () => {
    const { status } = params.clientKey ? await new FormComunicador(params).carregarFormulario() : { status: false };
    setLoaded(status);
    setFailed(!status);
  };
  const kind = use(InCallContext) ? 'rating' : 'form';
  useUnsent(kind, () => !params.readOnly && new FormComunicador(params).isChanged());

  const leave = useWayBack();
  const start = useEffectEvent(() => {
    if (!loaded) load();
    // If the screen has loaded the form itself, `useFormulario` also removes the answers when the screen closes.
    return countUsers(params) > 0 ? undefined : enterPlace(params);
  });
  useEffect(() => start(), []);

  if (loaded) return <FormRenderizador params={{ ...completed, PhonesBack }} />;
  if (!failed) return <LoadingScreen />;
  return (
    <Modal transparent animationType="slide" onRequestClose={leave} aria-label={mensagensPadrao.tituloErroApi}>
      <Screen>
        <ErrorComponent
          titulo={mensagensPadrao.tituloErroApi}
          mensagem={mensagensPadrao.mensagemSemInternet}
          imagem={<imagensHelper.img_helper_error width={SIDE} height={SIDE} fill={getColors().cinza88} />}
          callback={load}
        />
        {/* Not every phone has a back key, and this view covers the screen's own way back. */}
        <Button size="grande" variant="link" style={styles.back} onPress={leave}>
          VOLTAR
        </Button>
      </Screen>
    </Modal>
  );
}

const getStyles = () => StyleSheet.create({ back: { paddingBottom: 24 } });
