import type { Feature, Shared } from '../../server/feature.ts';
import { section } from '../../server/sections.ts';
import { documentShelf } from '../billing/documents.ts';
import { appointmentAnnotations } from './annotations.ts';
import { configuration } from './configuration.ts';
import { appointmentRoutes } from './routes.ts';

export function appointmentsFeature({ requests, appointments: store }: Shared): Feature {
  const shelf = documentShelf('consultas');
  requests.annotationSources.push(appointmentAnnotations(store, shelf));
  const control = section({
    name: 'appointments',
    title: 'Consultas',
    buttons: { restore: { label: 'Voltar às consultas de exemplo', press: store.reset } },
    reset: store.reset,
  });
  return { configuration, routes: [...appointmentRoutes(store), shelf.route], control: [control] };
}
