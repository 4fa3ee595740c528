import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../core/store';
import { RemoteImage } from '../../platform/images';
import { getLogoLoginMobile, useStyles } from '../../ui/theme';
import { BoxNumeroANS } from './BoxNumeroANS';

/** The operator's logo over its registration number. */
export function LogoOperadora() {
  const styles = useStyles(getStyles);
  const uri = useSelector(getLogoLoginMobile);
  return (
    <View style={styles.block}>
      {uri ? (
        <RemoteImage uri={uri} style={styles.logo} contentFit="contain" priority="high" accessibilityLabel="" />
      ) : null}
      <BoxNumeroANS />
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({ block: { alignItems: 'center', gap: 12 }, logo: { width: 300, height: 100 } });
