/*
 * Draws a PDF from its address, or an error text if the address is missing or has failed.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PdfPages } from '../../src/platform/pdf';
import { Failure } from './Failure';

/** Each opening signs another address, so its copy would never be found again. */
export function PDF({ url, style }: { url?: string; style?: StyleProp<ViewStyle> }) {
  // Holds the address that failed, not a flag: once `url` changes, the comparison no longer
  // matches and the new address is tried without a reset.
  const [failed, setFailed] = useState<string>();
  return (
    <View style={style}>
      {!url || failed === url ? (
        <Failure text="Erro ao carregar o documento" />
      ) : (
        <PdfPages uri={url} copy="passing" onError={() => setFailed(url)} style={transparent} />
      )}
    </View>
  );
}

const transparent = { backgroundColor: 'transparent' };
