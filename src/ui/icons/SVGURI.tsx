import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSelector } from '../../core/store';
import { SvgFile } from '../../platform/vector';
import { getEstiloDashboard, useStyles } from '../theme';
import { BuiltInIcon } from './BuiltInIcon';
import type { DrawingProps } from './SvgIcon';
import { svgCacheManager } from './svgCache';

interface SVGURIProps extends DrawingProps {
  url?: string;
  color?: string;
}

interface Answer {
  url: string;
  path: string;
  failed: boolean;
}

/** A vector picture of an address, drawn from its file. */
export function SVGURI({ url, color, ...props }: SVGURIProps) {
  const styles = useStyles(getStyles);
  const iconColor = useSelector(getEstiloDashboard)?.corIconeDashboard;
  const [answer, setAnswer] = useState<Answer>();

  useEffect(() => {
    if (!url) return;
    let current = true;
    svgCacheManager.cacheSVGFromUrl(url).then(({ data, error }) => {
      if (current) setAnswer({ url, path: data, failed: error !== undefined });
    });
    return () => {
      current = false;
    };
  }, [url]);

  if (!answer || answer.url !== url) {
    return (
      <View style={[styles.loading, { width: props.width, height: props.width }]}>
        <ActivityIndicator accessibilityLabel="Carregando" />
      </View>
    );
  }
  if (answer.failed) return <BuiltInIcon name="Dash_user" {...props} fill={color ?? iconColor} />;
  return <SvgFile {...props} uri={`file://${answer.path}`} onError={() => setAnswer({ ...answer, failed: true })} />;
}

const getStyles = () => StyleSheet.create({ loading: { alignItems: 'center', justifyContent: 'center' } });
