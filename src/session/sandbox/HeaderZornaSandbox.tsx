import { Image, StyleSheet, View } from 'react-native';
import banner from '../../assets/pictures/sandbox.png';
import { Sans } from '../../ui/text';
import { useStyles } from '../../ui/theme';

/** The sandbox's banner, with a text that says what to do on this screen. */
export function HeaderZornaSandbox({ texto }: { texto?: string }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.header}>
      <Image source={banner} resizeMode="contain" accessible={false} style={styles.banner} />
      {Boolean(texto) && <Sans style={styles.text}>{texto}</Sans>}
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    header: { alignItems: 'center', gap: 20 },
    banner: { width: '100%', maxWidth: 320, height: 120 },
    text: { alignSelf: 'stretch', fontSize: 15, lineHeight: 23 },
  });
