import { line } from 'd3-shape';
import { useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Svg, { Circle, G, Line, Path, Text } from 'react-native-svg';
import { getFontFamily } from '../../ui/text';
import { getColors } from '../../ui/theme';
import { CHART_HEIGHT, plot } from './plot';
import { getBounds, type Serie } from './series';

const SIDE = 15;

/** For screen readers only a picture, since the list of answers below has the same values as text. */
export function LineChart({ serie }: { serie: Serie }) {
  const width = useWindowDimensions().width - 2 * SIDE;
  const { left, right, top, bottom, ticks, points } = useMemo(
    () => plot(serie.dataGrafico, width, getBounds(serie)),
    [serie, width],
  );
  const { cinza55, cinzaAA, line: grid } = getColors();
  const letters = { fontFamily: getFontFamily('Regular'), fontSize: 11, fill: cinza55 };
  const path = line()(points.map(({ x, y }) => [x, y])) ?? '';

  return (
    <View accessible role="img" aria-label={`Gráfico de ${serie.indicadores.nome}`} style={{ marginHorizontal: SIDE }}>
      <Svg aria-hidden width={width} height={CHART_HEIGHT}>
        {ticks.map(({ y, label }) => (
          <G key={label}>
            <Line x1={left} x2={right} y1={y} y2={y} stroke={grid} strokeDasharray="4 4" />
            <Text {...letters} x={left - 8} y={y + 4} textAnchor="end">
              {label}
            </Text>
          </G>
        ))}
        <Path d={`M${left} ${top}V${bottom}H${right}`} fill="none" stroke={cinzaAA} />
        <Path d={path} fill="none" stroke={serie.cor} strokeWidth={2} strokeLinejoin="round" />
        {points.map(({ index, x, y, label }) => (
          <G key={index}>
            <Circle cx={x} cy={y} r={4} fill={serie.cor} />
            {label && (
              <Text {...letters} x={x} y={bottom + 20} textAnchor="middle">
                {label}
              </Text>
            )}
          </G>
        ))}
      </Svg>
    </View>
  );
}
