/*
 * Draws the bar above the pages: a close button, the title and a share button. The close button
 * also stands alone, on the screen that waits for signed addresses, so it takes no more than a
 * colour and a handler.
 */
import { StyleSheet, View } from 'react-native';
import { LiveRegion } from '../../src/platform/liveRegion/LiveRegion';
import { colors, IconClose, IconShare, Text, Touch } from '../ui';

interface HeaderProps {
  title: string;
  color?: string;
  onClose(): void;
  onShare(): void;
}

export const CloseButton = ({ color, onClose }: Pick<HeaderProps, 'color' | 'onClose'>) => (
  <Touch aria-label="Fechar" onPress={onClose} style={styles.button}>
    <IconClose fill={color} width={28} height={28} />
  </Touch>
);

export const Header = ({ title, color, onClose, onShare }: HeaderProps) => (
  <View style={styles.header}>
    <CloseButton color={color} onClose={onClose} />
    <LiveRegion says={[title]} style={styles.middle}>
      <Text accessibilityRole="header" numberOfLines={1} allowFontScaling={false} style={styles.title}>
        {title}
      </Text>
    </LiveRegion>
    <Touch aria-label="Compartilhar" onPress={onShare} style={styles.button}>
      <IconShare fill={color} />
    </Touch>
  </View>
);

/**
 * Both buttons are 56 wide, which keeps the title in the middle of the bar; a change to one side
 * only would shift it. The pages come after the header and would be painted over its shadow
 * without the `zIndex`.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.light,
    boxShadow: `0 2px 3px ${colors.shadow}`,
  },
  button: { width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: colors.dark },
});
