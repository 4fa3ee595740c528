import { useState } from 'react';
import { getExtensionFromURLFile } from '../../core/helpers/values';
import { useSelector } from '../../core/store';
import { RemoteImage } from '../../platform/images';
import { getEstiloDashboard } from '../theme';
import { BuiltInIcon } from './BuiltInIcon';
import { SVGURI } from './SVGURI';

interface CustomIconProps {
  url: string;
  width?: number;
  height?: number;
  color?: string;
}

/** An icon of the operator's servers. */
export function CustomIcon({ url, width = 24, height = 24, color }: CustomIconProps) {
  const iconColor = useSelector(getEstiloDashboard)?.corIconeDashboard;
  const [failed, setFailed] = useState('');
  if (getExtensionFromURLFile(url) === '.svg') {
    return <SVGURI url={url} fill={color ?? iconColor} width={width} height={height} />;
  }
  if (failed === url) return <BuiltInIcon name="Dash_user" fill={color ?? iconColor} width={width} height={height} />;
  return <RemoteImage uri={url} style={{ width, height }} contentFit="contain" onError={() => setFailed(url)} />;
}
