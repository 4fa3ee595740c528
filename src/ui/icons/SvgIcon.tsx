import Svg, { Path } from 'react-native-svg';
import { paths } from './paths';

export type SymbolName = keyof typeof paths;

/** What every drawing takes; it is 24 points wide and high unless told otherwise. */
export interface DrawingProps {
  width?: number;
  height?: number;
  fill?: string;
}

/** Otherwise a long text beside the icon would make it narrower in a browser. */
const unsqueezed = [{ flexShrink: 0 }];

/** One of the kit's own drawings. Screen readers skip it, so give its meaning in a text or label around it. */
export function SvgIcon({ name, width = 24, height = 24, ...props }: DrawingProps & { name: SymbolName }) {
  return (
    <Svg viewBox="0 -960 960 960" width={width} height={height} aria-hidden style={unsqueezed} {...props}>
      <Path d={paths[name]} />
    </Svg>
  );
}
