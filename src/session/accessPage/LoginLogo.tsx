import { StyleSheet } from 'react-native';
import { useSelector } from '../../core/store';
import { RemoteImage } from '../../platform/images';
import { getLogoLoginMobile, useStyles } from '../../ui/theme';

/** The operator's logo above a form that signs a member in. */
export function LoginLogo() {
  const styles = useStyles(getStyles);
  const uri = useSelector(getLogoLoginMobile);
  if (!uri) return null;
  return <RemoteImage uri={uri} style={styles.logo} contentFit="contain" priority="high" accessibilityLabel="" />;
}

const getStyles = () => StyleSheet.create({ logo: { width: '100%', height: 96 } });
