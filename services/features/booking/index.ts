import type { Configuration } from '../../server/configuration.ts';
import type { Feature, Shared } from '../../server/feature.ts';
import { section } from '../../server/sections.ts';
import { brisalvaFlow, zelumarFlow } from './flow/configuration.ts';
import { saveRoute } from './flow/save.ts';
import { offerRoutes } from './offers.ts';
import { brisalvaOfferTexts, zelumarOfferTexts } from './offerTexts.ts';
import { bookingSchedule } from './schedule.ts';

const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      '53': { parametros: { ...zelumarFlow, textos: { ...zelumarFlow.textos, ...zelumarOfferTexts } } },
    },
  },
  brisalva: {
    funcionalidades: {
      '53': { parametros: { ...brisalvaFlow, textos: { ...brisalvaFlow.textos, ...brisalvaOfferTexts } } },
    },
  },
};

export function bookingFeature({ appointments }: Shared): Feature {
  const schedule = bookingSchedule();
  const control = section({
    name: 'booking',
    title: 'Agendamento',
    buttons: { free: { label: 'Liberar os horários ocupados', press: schedule.reset } },
    reset: schedule.reset,
  });
  return { configuration, routes: [...offerRoutes(schedule), saveRoute(schedule, appointments)], control: [control] };
}
