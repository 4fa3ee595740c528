import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from '../../../core/store';
import { IconButton } from '../../../ui/button';
import { LoadingOpacity } from '../../../ui/feedback';
import { Row } from '../../../ui/layout';
import { getColors, getCorPrimariaAplicacao, useStyles } from '../../../ui/theme';
import { getLoadingRecuperarSenha } from '../slice';

/** A page of the questionnaire, with the cross that leaves it. */
export function QuestionnairePage({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) {
  const styles = useStyles(getStyles);
  const primary = useSelector(getCorPrimariaAplicacao);
  const loading = useSelector(getLoadingRecuperarSenha);
  return (
    <SafeAreaView style={styles.screen}>
      <Row style={styles.bar}>
        <IconButton icon="close" label="Fechar" color={primary} onPress={onClose} />
      </Row>
      {children}
      <LoadingOpacity carregando={loading} />
    </SafeAreaView>
  );
}

const getStyles = () =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: getColors().branco },
    bar: { justifyContent: 'flex-start', paddingHorizontal: 16, paddingVertical: 10 },
  });
