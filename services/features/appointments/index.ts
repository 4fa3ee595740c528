import type { Feature } from '../../server/feature.ts';
import { section } from '../../server/sections.ts';
import { configuration } from './configuration.ts';
import { appointmentRoutes } from './routes.ts';
import { appointmentStore } from './store.ts';

export function appointmentsFeature(): Feature {
  const store = appointmentStore();
  const control = section({
    name: 'appointments',
    title: 'Consultas',
    buttons: { restore: { label: 'Voltar às consultas de exemplo', press: store.reset } },
    reset: store.reset,
  });
  return { configuration, routes: appointmentRoutes(store), control: [control] };
}
