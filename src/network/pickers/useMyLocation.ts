import { useEffect, useState } from 'react';
import { useStackNavigation } from '../../core/navigation/routes';
import { useDispatch } from '../../core/store';
import { links } from '../../platform/links';
import type { LocationPermission, Position } from '../../platform/location';
import { checkLocationPermission, requestLocation } from '../../ui/maps/location';
import { isIOS } from '../../ui/theme';
import { setRegiao } from '../state';

interface Reading {
  status?: LocationPermission;
  data?: Position | null;
}

const nearby = 'Próximos da posição atual';

/** After one refusal iOS doesn't ask again. */
const isRefusedForGood = ({ status }: Reading) => status === 'blocked' || (status === 'denied' && isIOS());

/** Text and action of the row that offers the phone's position; null while the position is being read. */
export function useMyLocation(): { hint: string; action: () => void } | null {
  const dispatch = useDispatch();
  const navigation = useStackNavigation();
  const [reading, setReading] = useState<Reading | 'running'>({});

  useEffect(() => {
    const readIfAllowed = async () => {
      const status = await checkLocationPermission().catch(() => undefined);
      if (status !== 'granted') return setReading((now) => (now === 'running' ? now : { status, ...now }));
      setReading('running');
      setReading(await requestLocation());
    };
    void readIfAllowed();
  }, []);

  const choose = ({ latitude, longitude }: Position) => {
    if (!navigation.isFocused()) return;
    dispatch(setRegiao({ descricao: nearby, lat: String(latitude), lon: String(longitude) }));
    navigation.goBack();
  };

  const request = async () => {
    setReading('running');
    const answer = await requestLocation();
    setReading(answer);
    if (answer.data) choose(answer.data);
  };

  if (reading === 'running') return null;
  const { data } = reading;
  if (data) return { hint: nearby, action: () => choose(data) };
  if (isRefusedForGood(reading)) return { hint: 'Toque para acessar as configurações', action: links.openSettings };
  return { hint: 'Toque para permitir acesso à sua localização', action: () => void request() };
}
