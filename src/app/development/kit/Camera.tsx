import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type CameraHandle, cameraPermission, EnumCameraStatus, LiveCamera } from '../../../platform/camera';
import { Button } from '../../../ui/button';
import { ImageWithLoading } from '../../../ui/media';
import { Sans } from '../../../ui/text';
import { Example, Examples } from './Example';

export function Camera() {
  const camera = useRef<CameraHandle>(null);
  const [active, setActive] = useState(false);
  const [news, setNews] = useState('Desligada');
  const [photo, setPhoto] = useState<string>();

  const turnOn = async () => {
    const status = await cameraPermission.request();
    setNews(`Permissão: ${status}`);
    setActive(status === EnumCameraStatus.granted);
  };
  const turnOff = () => {
    setNews('Desligada');
    setActive(false);
  };
  const takePhoto = () => camera.current?.takePhoto().then(setPhoto, () => setNews('A foto falhou'));

  return (
    <Examples>
      <Example title="Lê códigos QR e EAN-13" height={260}>
        <LiveCamera
          ref={camera}
          active={active}
          pinchToZoom
          codeTypes={['qr', 'ean-13']}
          onCodes={([{ value }]) => setNews(`Código: ${value}`)}
          onReady={() => setNews('Pronta')}
          onUnavailable={() => setNews('Sem câmera')}
          style={StyleSheet.absoluteFill}
        />
      </Example>
      <Sans>{news}</Sans>
      <Button onPress={active ? turnOff : turnOn}>{active ? 'Desligar' : 'Ligar'}</Button>
      <Button variant="secundario" onPress={takePhoto}>
        Tirar foto
      </Button>
      {photo !== undefined && (
        <Example title={photo}>
          <ImageWithLoading source={{ uri: `file://${photo}` }} style={{ height: 160 }} />
        </Example>
      )}
    </Examples>
  );
}
