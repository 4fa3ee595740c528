import { useState } from 'react';
import { View } from 'react-native';
import { show } from '../../../core/alert';
import { MapView } from '../../../platform/maps';
import { AlertLocation, DetalheMapa, Mapa } from '../../../ui/maps';
import { Marker } from '../../../ui/maps/Marker';
import { Choices } from './Choices';

const places = Array.from({ length: 12 }, (_, index) => ({
  id: index + 1,
  coords: { latitude: -27.594 + (index % 4) * 0.003, longitude: -48.548 + Math.floor(index / 4) * 0.002 },
}));
const unknown = { id: 0, coords: { latitude: 0, longitude: -48.5 } };

const views = {
  Vários: () => (
    <Mapa
      markers={[...places, unknown]}
      expandAction={() => show({ message: 'Mapa maior' })}
      markerAction={({ id, lat, lon }) => show({ title: `Local ${id}`, message: `${lat}, ${lon}` })}
    />
  ),
  Um: () => (
    <DetalheMapa
      marker={places[5]}
      titulo="Clínica de Fisioterapia e Reabilitação Maré Mansa do Continente"
      endereco="Rua Professora Antonieta de Albuforte Quintaval, 1410, sala 302"
      cidadeEstado="Florianópolis - SC"
    />
  ),
  Nenhum: () => <Mapa markers={[]} requestLocationPermission={false} />,
  Pinos: () => (
    <View style={{ flex: 1 }}>
      <AlertLocation />
      <MapView
        region={{ latitude: 0.5, longitude: 0.5, latitudeDelta: 0.02, longitudeDelta: 0.01 }}
        style={{ flex: 1 }}
      >
        {['default', 'favorite', 'favoriteHover', 'hover', 'outro'].map((pinStyle, index) => (
          <Marker key={pinStyle} latitude={0.5} longitude={0.4965 + index * 0.0017} pinStyle={pinStyle} />
        ))}
      </MapView>
    </View>
  ),
};
type ViewName = keyof typeof views;
const names = Object.keys(views) as ViewName[];

export function Maps() {
  const [name, setName] = useState<ViewName>('Vários');
  const Content = views[name];
  return (
    <View style={{ flex: 1 }}>
      <Choices names={names} chosen={name} onChoose={setName} />
      <Content />
    </View>
  );
}
