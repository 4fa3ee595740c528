import { View } from 'react-native';
import { BannerCms } from '../../../dashboard/BannerCms';
import { IconFile } from '../../../ui/files';
import { AutoSizingImage, CarouselComponent, ImageWithLoading, PaginationCarrosel } from '../../../ui/media';
import { Sans } from '../../../ui/text';
import { Example, Examples } from './Example';
import { addressOf, longMessage } from './samples';

const banners = ['banner-vacina.png', 'nenhum.png', 'banner-verao.png'].map((file, id) => ({
  id,
  url_imagem: addressOf(file),
  tipo_direcionamento: 2,
  id_registro: 'https://zelumar.example',
}));
const picture = { width: 160, height: 90, borderRadius: 10 };

export function Media() {
  return (
    <Examples>
      <Example title="ItemCarrosel: o segundo não carrega">
        <View style={{ marginHorizontal: -15 }}>
          <BannerCms banners={banners} />
        </View>
      </Example>
      <Example title="CarouselComponent">
        <CarouselComponent
          data={[longMessage, 'Curto', longMessage]}
          renderItem={({ item }) => <Sans style={{ marginRight: 15 }}>{item}</Sans>}
        />
      </Example>
      <Example title="ImageWithLoading: carregada, com falha">
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <ImageWithLoading source={{ uri: addressOf('banner-video.png') }} style={picture} />
          <ImageWithLoading source={{ uri: addressOf('nenhuma.png') }} style={picture} />
        </View>
      </Example>
      <Example title="AutoSizingImage">
        <AutoSizingImage uri={addressOf('logo.png')} width={160} />
      </Example>
      <Example title="PaginationCarrosel">
        <PaginationCarrosel data={banners} activeSlide={1} />
      </Example>
      <Example title="IconFile">
        <View style={{ flexDirection: 'row', gap: 16 }}>
          {['application/pdf', 'image/jpeg', 'application/zip; versão=2'].map((mimeType) => (
            <IconFile key={mimeType} mimeType={mimeType} />
          ))}
        </View>
      </Example>
    </Examples>
  );
}
