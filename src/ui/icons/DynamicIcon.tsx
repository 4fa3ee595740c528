import { memo } from 'react';
import { getExtensionFromURLFile, isLink } from '../../core/helpers/values';
import { useOnReturn } from '../../core/hooks/returns';
import { useSelector } from '../../core/store';
import { RemoteImage, usePicture } from '../../platform/images';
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

/** An icon of the operator's servers. If it can't be loaded, it is tried again at each return. */
function CustomIcon({ url, width = 24, height = 24, color }: CustomIconProps) {
  const iconColor = useSelector(getEstiloDashboard)?.corIconeDashboard;
  const picture = usePicture(url);
  useOnReturn(picture.retry);
  if (getExtensionFromURLFile(url) === '.svg') {
    return <SVGURI url={url} fill={color ?? iconColor} width={width} height={height} />;
  }
  if (picture.hasFailed)
    return <BuiltInIcon name="Dash_user" fill={color ?? iconColor} width={width} height={height} />;
  return (
    <RemoteImage
      key={picture.uri}
      uri={picture.uri}
      style={{ width, height }}
      contentFit="contain"
      onError={picture.onError}
    />
  );
}

/**
 * The icon that an operator's configuration names: a built-in drawing or the address of a picture. `fill` colours
 * built-in drawings only; a picture takes the dashboard's icon colour. Memoised for the tab bar, which draws often.
 */
export const DynamicIcon = memo(function DynamicIcon({ name, ...props }: DrawingProps & { name?: string }) {
  if (name && isLink(name)) return <CustomIcon url={name} {...props} />;
  return <BuiltInIcon name={name} {...props} />;
});
