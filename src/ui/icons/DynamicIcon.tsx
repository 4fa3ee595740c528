import { memo } from 'react';
import { isLink } from '../../core/helpers/values';
import { BuiltInIcon } from './BuiltInIcon';
import { CustomIcon } from './CustomIcon';
import type { DrawingProps } from './SvgIcon';

/**
 * The icon that an operator's configuration names: a built-in drawing or the address of a picture. `fill` colours
 * built-in drawings only; a picture takes the dashboard's icon colour. Memoised for the tab bar, which draws often.
 */
export const DynamicIcon = memo(function DynamicIcon({ name, ...props }: DrawingProps & { name?: string }) {
  if (name && isLink(name)) return <CustomIcon url={name} {...props} />;
  return <BuiltInIcon name={name} {...props} />;
});
