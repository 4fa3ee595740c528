import Svg, { Line } from 'react-native-svg';
import { getColors } from '../theme';

export function DashedRule() {
  return (
    <Svg width="100%" height={1} aria-hidden>
      <Line x1="0" y1="0.5" x2="100%" y2="0.5" stroke={getColors().cinzaAA} strokeWidth={1} strokeDasharray="4 6" />
    </Svg>
  );
}
