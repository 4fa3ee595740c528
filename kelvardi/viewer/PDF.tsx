import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PdfPages } from '../../src/platform/pdf';
import { Failure } from './Failure';

export function PDF({ url, style }: { url?: string; style?: StyleProp<ViewStyle> }) {
  const [failed, setFailed] = useState<string>();
  return (
    <View style={style}>
      {!url || failed === url ? (
        <Failure text="Erro ao carregar o documento" />
      ) : (
        <PdfPages uri={url} onError={() => setFailed(url)} style={transparent} />
      )}
    </View>
  );
}

const transparent = { backgroundColor: 'transparent' };
