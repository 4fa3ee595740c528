import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { DinamicHeader, LoadingOpacity, Pagina, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useReplace } from '../../core/navigation/useReplace';
import { useSelector } from '../../core/store';
import { BottomBar } from '../BottomBar';
import { getParametros, getTextos } from '../config';
import { useHasWayBack } from '../HeaderBlock';
import type { APSRoutes, APSScreenProps } from '../routes';
import { usePrograma } from '../usePrograma';

/** Explains the programme. For a person who is already enrolled it opens the home. */
export function InformativoAdesao({ navigation }: APSScreenProps<'InformativoAdesao'>) {
  const programas = usePrograma();
  const [fullscreen, setFullscreen] = useState(false);
  const hasWayBack = useHasWayBack();
  const { idConteudoOrientacaoAdesao } = useSelector(getParametros);
  const { textoBotaoInformativoInscricao } = useSelector(getTextos);
  const enrolled = programas.data.length > 0;

  // If the answer to the form was lost, the form may still be open over this screen, so it is closed too.
  const replace = useReplace<APSRoutes>();
  const openHome = useEffectEvent(() => replace('ListaAtividades'));
  useEffect(() => {
    if (enrolled) openHome();
  }, [enrolled]);

  return (
    <ScreenFrame
      header={!fullscreen && <DinamicHeader back={hasWayBack} />}
      request={programas}
      skeleton={<LoadingOpacity carregando />}
    >
      {!enrolled && (
        <>
          <View style={{ flex: 1 }}>
            {Boolean(idConteudoOrientacaoAdesao) && (
              <Pagina
                idFuncionalidade={EnumFuncionalidade.Noticias}
                idRegistro={idConteudoOrientacaoAdesao}
                exibeDataPublicacao={false}
                onFullscreen={setFullscreen}
              />
            )}
          </View>
          {!fullscreen && (
            <BottomBar onPress={() => navigation.navigate('TermoUso')}>{textoBotaoInformativoInscricao}</BottomBar>
          )}
        </>
      )}
    </ScreenFrame>
  );
}
