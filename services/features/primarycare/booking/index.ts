/*
 * Serves the steps of booking a visit for a programme activity: the types of attendance, the
 * places, the free times and the saving. The search for times checks that its fields fit together,
 * narrows the doctors down and leaves the times to the schedule. Searching and saving share one
 * schedule.
 */
import { isDay } from '../../../helpers/dates.ts';
import { demand } from '../../../server/route.ts';
import { programmeRoute } from '../route.ts';
import { findActivity, type ProgrammeStore } from '../store.ts';
import { attendanceTypes, doctorsOf, IN_PERSON, placesOf, readAttendance } from './offers.ts';
import { saveRoute } from './save.ts';
import { type ProgrammeSchedule, programmeSchedule } from './schedule.ts';

const wishes = {
  idAtividade: 'number',
  idAtendimento: 'number',
  idTipoAtendimento: 'number',
  'idRegiao?': 'text',
  'idLocal?': 'any',
  'idProfissional?': 'number',
  'data?': 'text',
} as const;

const timesRoute = (store: ProgrammeStore, schedule: ProgrammeSchedule) =>
  programmeRoute(store, 'profissionaisAgenda', wishes, ({ person, operator, payload }) => {
    const { idLocal, idProfissional, idRegiao, data } = payload;
    // Also refuses an attendance that is not the activity's, or an unknown type, before the other
    // fields are looked at.
    const inPerson = readAttendance(person, payload).kind === IN_PERSON;
    const ofOne = idProfissional !== undefined;
    // For any place, a search for one professional sends an empty text, and one for all sends no field.
    const anyPlace = ofOne ? '' : undefined;
    demand(inPerson || idLocal === undefined, 'Uma teleconsulta não tem "idLocal".');
    // An empty "idLocal" passes with a professional and is refused without one, where the field
    // has to be left out.
    demand(!inPerson || typeof idLocal === 'number' || idLocal === anyPlace, '"idLocal" não é um local.');
    demand(idRegiao === (ofOne ? '' : undefined), '"idRegiao" vem vazio, e só junto de "idProfissional".');
    demand(data === undefined || isDay(data), '"data" deve ser "yyyy-MM-dd".');
    // By now an empty or absent place means any place. A remote search drops the doctors who see
    // people only in person.
    const doctors = doctorsOf(operator).filter(
      ({ id, place, onlyInPerson }) =>
        (!idLocal || place.id === idLocal) && (!ofOne || id === idProfissional) && (inPerson || !onlyInPerson),
    );
    return { profissionaisAgendas: schedule.list(operator, { doctors, remote: !inPerson, day: data }) };
  });

export function bookingRoutes(store: ProgrammeStore) {
  // Made once for all requests, so a time that the list offers is found by the same schedule when
  // it is saved.
  const schedule = programmeSchedule(store);
  return [
    programmeRoute(store, 'listaTiposAtendimento', { idClassificacaoTipoAtendimento: 'number' }, () => ({
      tipoAtendimentos: attendanceTypes,
    })),
    programmeRoute(store, 'locaisAtendimento', { idAtividade: 'number' }, ({ person, operator, payload }) => {
      findActivity(person, payload.idAtividade);
      return { locais: placesOf(operator), alertaPrincipal: 'Leve a lista dos remédios que você usa.' };
    }),
    timesRoute(store, schedule),
    saveRoute(store, schedule),
  ];
}
