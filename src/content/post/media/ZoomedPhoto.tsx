import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { RemoteImage } from '../../../platform/images';
import { ZoomView } from '../../../platform/zoom';
import { windowHeight, windowWidth } from '../../../ui/theme';
import type { Foto } from '../types';
import { Caption } from './Caption';

type ZoomProps = Omit<ComponentProps<typeof ZoomView>, 'contentWidth' | 'contentHeight' | 'children'>;

const page = { width: windowWidth, height: windowHeight - 200 };

/** A photo that doesn't say its size gets all the room. */
const atMost = (size: Foto['altura'], room: number) => Math.min(Number(size) || room, room);

export function ZoomedPhoto({ foto, ...zoom }: ZoomProps & { foto: Foto }) {
  const size = { width: atMost(foto.largura, page.width), height: atMost(foto.altura, page.height) };
  return (
    <View style={page}>
      <ZoomView {...zoom} contentWidth={page.width} contentHeight={size.height}>
        <RemoteImage uri={foto.url} contentFit="contain" style={size} />
      </ZoomView>
      <Caption text={foto.descricao} />
    </View>
  );
}
