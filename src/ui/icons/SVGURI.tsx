import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useOnReturn } from '../../core/hooks/returns';
import { useSelector } from '../../core/store';
import { useAnswer } from '../../platform/answer/useAnswer';
import { SvgFile } from '../../platform/vector';
import { getEstiloDashboard, useStyles } from '../theme';
import { BuiltInIcon } from './BuiltInIcon';
import type { DrawingProps } from './SvgIcon';
import { svgCacheManager } from './svgCache';

interface SVGURIProps extends DrawingProps {
  url?: string;
  color?: string;
}

/** A vector picture of an address, drawn from its file. If that can't be loaded, it is tried again at each return. */
export function SVGURI({ url = '', color, ...props }: SVGURIProps) {
  const styles = useStyles(getStyles);
  const iconColor = useSelector(getEstiloDashboard)?.corIconeDashboard;
  const [attempt, setAttempt] = useState(0);
  const file = useAnswer(url ? `${attempt} ${url}` : undefined, () => svgCacheManager.cacheSVGFromUrl(url));
  useOnReturn(() => {
    if (file && !file.data) setAttempt(attempt + 1);
  });
  const [unreadable, setUnreadable] = useState('');

  if (!file) {
    return (
      <View style={[styles.loading, { width: props.width, height: props.width }]}>
        <ActivityIndicator accessibilityLabel="Carregando" />
      </View>
    );
  }
  const { data: path } = file;
  if (!path || path === unreadable) return <BuiltInIcon name="Dash_user" {...props} fill={color ?? iconColor} />;
  return <SvgFile {...props} uri={`file://${path}`} onError={() => setUnreadable(path)} />;
}

const getStyles = () => StyleSheet.create({ loading: { alignItems: 'center', justifyContent: 'center' } });
