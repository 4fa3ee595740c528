import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header, LoadingOpacity } from '../../components';
import { useSelector } from '../../core/store';
import { Screen } from '../../ui/layout';
import { useStyles } from '../../ui/theme';
import { getLoading, getStepTitle } from './slice';

/** The page of a step. Its back arrow closes the survey. A loading view covers the page while the answers are sent. */
export function SurveyPage({ children }: PropsWithChildren) {
  const styles = useStyles(getStyles);
  const title = useSelector(getStepTitle);
  const sending = useSelector(getLoading);
  return (
    <Screen>
      <View style={styles.header}>
        <Header title={title} />
      </View>
      <View style={styles.body}>{children}</View>
      <LoadingOpacity carregando={sending} />
    </Screen>
  );
}

const getStyles = () => StyleSheet.create({ header: { paddingHorizontal: 5 }, body: { flex: 1 } });
