import type { ComponentProps } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RemoteImage } from '../../../platform/images';
import { ZoomView } from '../../../platform/zoom';
import { headerHeight } from '../../../ui/theme';
import type { Foto } from '../types';
import { Caption } from './Caption';
import { THUMBNAIL_SIZE } from './Thumbnails';

type ZoomProps = Omit<ComponentProps<typeof ZoomView>, 'contentWidth' | 'contentHeight' | 'children'>;

/** The room for a photo: the window without the header, the thumbnails and the phone's own bars. */
function usePage() {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const others = top + headerHeight + THUMBNAIL_SIZE + bottom;
  return { width, height: height - Math.max(200, others) };
}

/** A photo of unknown size gets all the room. */
const atMost = (size: Foto['altura'], room: number) => Math.min(Number(size) || room, room);

export function ZoomedPhoto({ foto, ...zoom }: ZoomProps & { foto: Foto }) {
  const page = usePage();
  const width = `${(100 * atMost(foto.largura, page.width)) / page.width}%` as const;
  return (
    <View style={page}>
      <ZoomView {...zoom} contentWidth={page.width} contentHeight={atMost(foto.altura, page.height)}>
        <RemoteImage uri={foto.url} contentFit="contain" style={{ width, height: '100%' }} />
      </ZoomView>
      <Caption text={foto.descricao} />
    </View>
  );
}
