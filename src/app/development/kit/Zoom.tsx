import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ZoomView } from '../../../platform/zoom';
import { ImageWithLoading } from '../../../ui/media';
import { Sans } from '../../../ui/text';
import { Choices } from './Choices';
import { addressOf } from './samples';

const modes = ['Com zoom', 'Sem zoom'] as const;
const pictures = ['banner-video.png', 'logo.png'];

export function Zoom() {
  const { width } = useWindowDimensions();
  const [mode, setMode] = useState<(typeof modes)[number]>('Com zoom');
  const [zoomed, setZoomed] = useState(false);
  const [news, setNews] = useState('Pince, toque duas vezes ou gire a roda');
  return (
    <View style={{ flex: 1 }}>
      <Choices names={modes} chosen={mode} onChoose={setMode} />
      <Sans style={{ padding: 15 }}>{`${zoomed ? 'Ampliada' : 'Inteira'} · ${news}`}</Sans>
      <ScrollView horizontal pagingEnabled scrollEnabled={!zoomed}>
        {pictures.map((file) => (
          <View key={file} style={{ width, height: width }}>
            <ZoomView
              contentWidth={width}
              contentHeight={width / 2}
              enabled={mode === 'Com zoom'}
              onTap={() => setNews('Um toque')}
              onZoomedChange={setZoomed}
              onDragPastEdge={(step) => setNews(step > 0 ? 'Pediu a próxima' : 'Pediu a anterior')}
              accessibilityLabel={file}
            >
              <ImageWithLoading source={{ uri: addressOf(file) }} style={StyleSheet.absoluteFill} />
            </ZoomView>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
