import type { Configuration } from '../../server/configuration.ts';
import type { Feature } from '../../server/feature.ts';
import { section } from '../../server/sections.ts';
import { offerRoutes } from './offers.ts';
import { brisalvaOfferTexts, zelumarOfferTexts } from './offerTexts.ts';
import { bookingSchedule } from './schedule.ts';

const configuration: Configuration = {
  zelumar: { funcionalidades: { '53': { parametros: { textos: zelumarOfferTexts } } } },
  brisalva: { funcionalidades: { '53': { parametros: { textos: brisalvaOfferTexts } } } },
};

export function bookingFeature(): Feature {
  const schedule = bookingSchedule();
  const control = section({
    name: 'booking',
    title: 'Agendamento',
    buttons: { free: { label: 'Liberar os horários ocupados', press: schedule.reset } },
    reset: schedule.reset,
  });
  return { configuration, routes: [...offerRoutes(schedule)], control: [control] };
}
