import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Breadcrumbs, useBreadcrumbs } from '../../appointments';

const steps = [
  { step: 0, name: 'Tipo de consulta' },
  { step: 2, name: 'Paciente' },
  { step: 1, name: 'Leitor de QR code' },
];

/** The trail at a position. Its steps are set at each focus, since a booking in another tab has its own. */
export function useTrail(position: number) {
  const { init } = useBreadcrumbs();
  useFocusEffect(useCallback(() => init(steps), [init]));
  return <Breadcrumbs activeStep={{ step: position }} />;
}
