import { ScrollView, StyleSheet } from 'react-native';
import { BaseShimmer } from '../../ui/feedback';
import { getColors, useStyles } from '../../ui/theme';

const TEXT_LINES = 30;

/** The shape of a terms page while it loads. */
export function TermSkeleton() {
  const styles = useStyles(getStyles);
  return (
    <ScrollView tabIndex={0} style={styles.screen} contentContainerStyle={styles.content}>
      <BaseShimmer widthPercent={60} height={35} borderRadius={4} />
      <BaseShimmer widthPercent={45} height={20} borderRadius={4} marginTop={20} />
      <BaseShimmer widthPercent={30} height={14} borderRadius={4} marginTop={12} marginBottom={20} />
      {Array.from({ length: TEXT_LINES }, (_, line) => (
        <BaseShimmer key={`line-${String(line)}`} widthPercent={92} height={12} borderRadius={4} marginBottom={8} />
      ))}
    </ScrollView>
  );
}

const getStyles = () =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: getColors().branco }, content: { padding: 15 } });
