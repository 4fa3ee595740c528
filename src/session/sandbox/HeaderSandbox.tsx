import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '../../ui/button';
import { Sans } from '../../ui/text';
import { getColors, headerHeight, setBoxShadowProps, useStyles } from '../../ui/theme';

interface HeaderSandboxProps {
  title: string;
  back?: boolean;
}

const getStyles = () =>
  StyleSheet.create({
    bar: { zIndex: 1, backgroundColor: getColors().branco, ...setBoxShadowProps(2) },
    row: { height: headerHeight, flexDirection: 'row', alignItems: 'center' },
    side: { width: '20%', alignItems: 'flex-start', paddingLeft: 10 },
    title: { width: '60%', fontSize: 17, textAlign: 'center' },
  });

export function HeaderSandbox({ title, back = true }: HeaderSandboxProps) {
  const { goBack } = useNavigation();
  const { top } = useSafeAreaInsets();
  const styles = useStyles(getStyles);
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <View style={styles.side}>{back && <IconButton icon="arrow_back" label="Voltar" onPress={goBack} />}</View>
        <Sans
          font="SemiBold"
          numberOfLines={1}
          allowFontScaling={false}
          accessibilityRole="header"
          style={styles.title}
        >
          {title}
        </Sans>
      </View>
    </View>
  );
}
