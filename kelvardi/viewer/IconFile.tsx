import Svg, { Path, Text } from 'react-native-svg';

const INK = '#ccc';

/** A page with the first letters of an extension, as large as its box. */
export const IconFile = ({ title }: { title: string }) => (
  <Svg viewBox="0 0 31 38" width="100%" height="100%" aria-hidden>
    <Path
      d="M9 3h13.5a2 2 0 0 1 2 2v28a2 2 0 0 1-2 2h-19a2 2 0 0 1-2-2V10.5L9 3v5.5a2 2 0 0 1-2 2H1.5"
      fill="none"
      stroke={INK}
      strokeWidth={1.4}
      strokeLinejoin="round"
    />
    <Text x="40%" y="55%" fill={INK} fontFamily="sans-serif" fontSize={6} fontWeight="bold" textAnchor="middle">
      {title.slice(0, 3).toUpperCase()}
    </Text>
  </Svg>
);
