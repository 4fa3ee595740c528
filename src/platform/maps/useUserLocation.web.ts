import { useEffect } from 'react';
import { location } from '../location/index.web';
import type { DrawnMap } from './leaflet.web';

/** Shows the member's position as a blue dot, once the browser may read it. */
export function useUserLocation(map: DrawnMap | null, isShown = false): void {
  useEffect(() => {
    if (!map || !isShown) return;
    const dot = map.library.circleMarker([0, 0], { color: '#fff', fillColor: '#1a73e8', fillOpacity: 1, radius: 7 });
    const show = async () => {
      if ((await location.permission()) !== 'granted') return;
      const { latitude, longitude } = await location.current();
      dot.setLatLng([latitude, longitude]).addTo(map.view);
    };
    const update = () => {
      show().catch(() => undefined);
    };
    let permission: PermissionStatus | undefined;
    navigator.permissions?.query({ name: 'geolocation' }).then((status) => {
      permission = status;
      status.addEventListener('change', update);
    });
    update();
    return () => {
      permission?.removeEventListener('change', update);
      dot.remove();
    };
  }, [map, isShown]);
}
