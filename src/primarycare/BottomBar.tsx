import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../components';
import { getColors, setBoxShadowProps, useStyles } from '../ui/theme';

/** The large button that stays at the foot of a screen. */
export function BottomBar(props: ComponentProps<typeof Button>) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.bar}>
      <Button size="grande" {...props} />
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({ bar: { padding: 15, backgroundColor: getColors().branco, ...setBoxShadowProps(2) } });
