import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { getColors } from '../theme';

interface DashedRuleProps {
  /** As high as its row. */
  vertical?: boolean;
  color?: string;
  thickness?: number;
  dashLength?: number;
  dashGap?: number;
  style?: StyleProp<ViewStyle>;
}

export function DashedRule({
  vertical = false,
  color = getColors().cinzaAA,
  thickness = 1,
  dashLength = 4,
  dashGap = 6,
  style,
}: DashedRuleProps) {
  const middle = thickness / 2;
  const ends = vertical ? { x1: middle, x2: middle, y1: 0, y2: '100%' } : { x1: 0, x2: '100%', y1: middle, y2: middle };
  return (
    <View
      aria-hidden
      style={[{ alignSelf: 'stretch' }, vertical ? { width: thickness } : { height: thickness }, style]}
    >
      <View style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%">
          <Line {...ends} stroke={color} strokeWidth={thickness} strokeDasharray={[dashLength, dashGap]} />
        </Svg>
      </View>
    </View>
  );
}
