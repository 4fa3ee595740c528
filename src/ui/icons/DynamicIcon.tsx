import { memo, useState } from 'react';
import { getExtensionFromURLFile, isLink } from '../../core/helpers/values';
import { useSelector } from '../../core/store';
import { RemoteImage } from '../../platform/images';
import { getEstiloDashboard } from '../theme';
import { BuiltInIcon } from './BuiltInIcon';
import { SVGURI } from './SVGURI';
import type { DrawingProps } from './SvgIcon';

interface CustomIconProps {
  url: string;
  width?: number;
  height?: number;
  color?: string;
}

/** An icon of the operator's servers. */
function CustomIcon({ url, width = 24, height = 24, color }: CustomIconProps) {
  const iconColor = useSelector(getEstiloDashboard)?.corIconeDashboard;
  const [failed, setFailed] = useState('');
  if (getExtensionFromURLFile(url) === '.svg') {
    return <SVGURI url={url} fill={color ?? iconColor} width={width} height={height} />;
  }
  if (failed === url) return <BuiltInIcon name="Dash_user" fill={color ?? iconColor} width={width} height={height} />;
  return <RemoteImage uri={url} style={{ width, height }} contentFit="contain" onError={() => setFailed(url)} />;
}

/**
 * The icon that an operator's configuration names: a built-in drawing or the address of a picture. `fill` colours
 * built-in drawings only; a picture takes the dashboard's icon colour. Memoised for the tab bar, which draws often.
 */
export const DynamicIcon = memo(function DynamicIcon({ name, ...props }: DrawingProps & { name?: string }) {
  if (name && isLink(name)) return <CustomIcon url={name} {...props} />;
  return <BuiltInIcon name={name} {...props} />;
});
