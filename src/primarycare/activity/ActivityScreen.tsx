import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DinamicHeader, LoadingOpacity, Pagina, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { Talvez } from '../../core/types';
import { useStyles } from '../../ui/theme';
import { BottomBar } from '../BottomBar';
import type { Loader } from '../useLoader';
import type { ActivityButton } from './button';
import type { AtividadeDetalhe } from './types';

interface ActivityScreenProps {
  title: string;
  request: Loader<Talvez<AtividadeDetalhe>>;
  button: Talvez<ActivityButton>;
  onPress: (atividade: AtividadeDetalhe) => void;
  /** Explains the activity, if it has an id. */
  pagina: Pick<ComponentProps<typeof Pagina>, 'idRegistro' | 'exibeDataPublicacao'>;
}

export function ActivityScreen({ title, request, button, onPress, pagina }: ActivityScreenProps) {
  const styles = useStyles(getStyles);
  const [fullscreen, setFullscreen] = useState(false);
  const overlay = (
    <View style={styles.fill}>
      <LoadingOpacity carregando />
    </View>
  );
  return (
    <ScreenFrame header={!fullscreen && <DinamicHeader title={title} showLine />} request={request} skeleton={overlay}>
      {(atividade) => (
        <>
          <View style={styles.fill}>
            {Boolean(pagina.idRegistro) && (
              <Pagina {...pagina} idFuncionalidade={EnumFuncionalidade.Noticias} onFullscreen={setFullscreen} />
            )}
          </View>
          {button && !fullscreen && (
            <BottomBar disabled={button.disabled} onPress={() => onPress(atividade)}>
              {button.label ?? 'CONTINUAR'}
            </BottomBar>
          )}
        </>
      )}
    </ScreenFrame>
  );
}

const getStyles = () => StyleSheet.create({ fill: { flex: 1 } });
