import Svg, { Path, Text } from 'react-native-svg';
import { getFontFamily } from '../text';
import { getColors } from '../theme';
import { getExtensionFromMimeType } from './extensions';

const page =
  'M9 0h19a3 3 0 0 1 3 3v32a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V9zM9.8 2 2 9.8V35a1 1 0 0 0 1 1h25a1 1 0 0 0 1-1V3a1 1 0 0 0-1-1z';
const fold = 'M9 0h2v8a3 3 0 0 1-3 3H0V9h8a1 1 0 0 0 1-1z';

/** A sheet of paper with the file's extension on it. */
export function IconFile({ mimeType }: { mimeType?: string | null }) {
  const { cinzaCC } = getColors();
  return (
    <Svg viewBox="0 0 31 38" width={31} height={38} fill={cinzaCC} aria-hidden>
      <Path d={page} fillRule="evenodd" />
      <Path d={fold} />
      <Text x="40%" y="55%" textAnchor="middle" fontFamily={getFontFamily('Bold')} fontSize={6}>
        {getExtensionFromMimeType(mimeType).toUpperCase()}
      </Text>
    </Svg>
  );
}
