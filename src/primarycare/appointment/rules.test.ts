import { addMinutes } from '../../core/helpers/dates';
import { showSalaEsperaAPS, showTeleconsultaActions } from './rules';

test.each([
  [0, 'm', true],
  ['0', 'm', true],
  [0, undefined, false],
  [1, 'm', false],
  ['', 'm', false],
  [null, 'm', false],
])('the kind %p with the meeting %p has a teleconsultation box: %p', (tipoAgenda, idMeeting, shown) => {
  expect(showSalaEsperaAPS({ idAgenda: 1, tipoAgenda, meeting: { idMeeting } }, false)).toBe(shown);
});

test.each([
  ['too early', 16, {}, {}, false],
  ['in time', 14, {}, {}, true],
  ['early, without a limit', 600, {}, { tempoPermitirExibicaoBotaoTeleconsulta: undefined }, true],
  ['on', -29, {}, {}, true],
  ['over', -31, {}, {}, false],
  ['closed', 0, { status: { encerrado: true } }, {}, false],
  ['switched off', 0, {}, { utilizaTelecare: false }, false],
])('a teleconsultation that is %s', (_, minutes, agenda, settings, shown) => {
  const given = {
    agenda: { idAgenda: 1, dataHora: addMinutes(Date.now(), minutes).toISOString(), ...agenda },
    utilizaTelecare: true,
    tempoPermitirExibicaoBotaoTeleconsulta: 15,
    tempoExibicaoEntrarTeleconsulta: 30,
  };
  expect(showTeleconsultaActions({ ...given, ...settings })).toBe(shown);
});
