import Svg, { Path } from 'react-native-svg';

export interface IconProps {
  fill?: string;
  width?: number;
  height?: number;
}

/** An icon is silent: whoever shows it says what it means. */
export const Icon = ({ path, width = 24, height = 24, ...props }: IconProps & { path: string }) => (
  <Svg viewBox="0 -960 960 960" width={width} height={height} aria-hidden {...props}>
    <Path d={path} />
  </Svg>
);
