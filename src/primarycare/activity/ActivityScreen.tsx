import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DinamicHeader, LoadingOpacity, ScreenFrame } from '../../components';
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
  /** Draws the orientation. Its `Pagina` has to tell when a video fills the screen. */
  children: (onFullscreen: (fullscreen: boolean) => void) => ReactNode;
}

export function ActivityScreen({ title, request, button, onPress, children }: ActivityScreenProps) {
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
          <View style={styles.fill}>{children(setFullscreen)}</View>
          {button && !fullscreen && (
            <BottomBar
              accessibilityLabel={button.label ?? 'Continuar'}
              disabled={button.disabled}
              onPress={() => onPress(atividade)}
            >
              {button.label}
            </BottomBar>
          )}
        </>
      )}
    </ScreenFrame>
  );
}

const getStyles = () => StyleSheet.create({ fill: { flex: 1 } });
