import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from '../../../core/store';
import { IconButton } from '../../../ui/button';
import { LoadingOpacity } from '../../../ui/feedback';
import { Row, Screen } from '../../../ui/layout';
import { getCorPrimariaAplicacao, useStyles } from '../../../ui/theme';
import { getLoadingRecuperarSenha } from '../slice';

/** A page of the questionnaire, with the cross that leaves it. */
export function QuestionnairePage({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) {
  const styles = useStyles(getStyles);
  const primary = useSelector(getCorPrimariaAplicacao);
  const loading = useSelector(getLoadingRecuperarSenha);
  return (
    <Screen>
      <Row style={styles.bar}>
        <IconButton icon="close" label="Fechar" color={primary} onPress={onClose} />
      </Row>
      {children}
      <LoadingOpacity carregando={loading} />
    </Screen>
  );
}

const getStyles = () =>
  StyleSheet.create({
    bar: { justifyContent: 'flex-start', paddingHorizontal: 16, paddingVertical: 10 },
  });
