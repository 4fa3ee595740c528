import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Modal } from 'react-native';
import { FormComunicador, FormRenderizador } from '../../quillary';
import { useSelector } from '../core/store';
import { ErrorComponent, imagensHelper, LoadingScreen, mensagensPadrao } from '../ui/feedback';
import { getColors } from '../ui/theme';
import { completeParams, getFormDefaults } from './defaults';
import type { FormBuilderParams } from './types';

const SIDE = 120;

const isSameValue = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** A form or survey inside a screen. It loads the form itself unless the screen says that it has done so. */
export function Renderizador({ params }: { params: FormBuilderParams }) {
  const navigation = useNavigation();
  const defaults = useSelector(getFormDefaults, isSameValue);
  const [loaded, setLoaded] = useState(Boolean(params.formCarregado));
  const [failed, setFailed] = useState(false);
  const completed = completeParams(defaults, params);

  const load = async () => {
    const { status } = params.clientKey ? await new FormComunicador(completed).carregarForm() : { status: false };
    setLoaded(status);
    setFailed(!status);
  };
  const start = useEffectEvent(() => {
    if (!loaded) load();
  });
  useEffect(() => start(), []);

  if (loaded) return <FormRenderizador params={completed} />;
  if (!failed) return <LoadingScreen />;
  return (
    <Modal transparent animationType="slide" onRequestClose={() => navigation.goBack()}>
      <ErrorComponent
        titulo={mensagensPadrao.tituloErroApi}
        mensagem={mensagensPadrao.mensagemSemInternet}
        imagem={<imagensHelper.img_helper_error width={SIDE} height={SIDE} fill={getColors().cinza88} />}
        callback={load}
      />
    </Modal>
  );
}
