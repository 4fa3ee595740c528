import { EnumCameraStatus } from '../platform/camera/status';
import {
  cleanPositionPA,
  clearPAData,
  selectStoredTelecare,
  setActivePA,
  setMeetingAtiva,
  setPAData,
  setTelecarePermission,
  telecareReducer,
} from './slice';

const entry = { meeting: { idMeeting: 'm-1', configuracao: { origem: 4 } }, posicaoFila: 3, idSenha: 's-1' };
const paciente = { nome: 'Lia' };

test("later answers keep what they lack of the queue's place, and leaving the queue keeps the patient", () => {
  const first = telecareReducer(
    undefined,
    setPAData({ ...entry, paciente, especialidade: { descricao: 'Clínica' }, numeroProtocolo: '77' }),
  );
  const second = telecareReducer(first, setPAData({ ...entry, posicaoFila: 2, paciente, numeroProtocolo: '' }));
  expect(second.prontoAtendimento).toMatchObject({
    posicaoFila: 2,
    especialidade: { descricao: 'Clínica' },
    numeroProtocolo: '77',
  });
  const left = telecareReducer(second, cleanPositionPA()).prontoAtendimento;
  expect(left).toMatchObject({ idMeeting: '', posicaoFila: 0, idSenha: '', paciente, configuracao: { origem: 4 } });
  expect(telecareReducer(second, clearPAData()).prontoAtendimento).toMatchObject({
    paciente: null,
    numeroProtocolo: '',
  });
});

test("what a record leaves out of its own meeting's place stays, and another meeting's place begins anew", () => {
  const first = telecareReducer(undefined, setPAData({ ...entry, paciente, numeroProtocolo: '77' }));
  const renew = (idMeeting: string) =>
    telecareReducer(first, setActivePA({ idMeeting, customData: {} })).prontoAtendimento;
  expect(renew('m-1')).toEqual(first.prontoAtendimento);
  expect(renew('m-2')).toMatchObject({
    idMeeting: 'm-2',
    configuracao: { origem: 2 },
    posicaoFila: 0,
    idSenha: '',
    paciente: null,
  });
});

test("a place that an older version has stored without its kind of care gets one with the server's record", () => {
  const { prontoAtendimento, ...state } = telecareReducer(undefined, setPAData(entry));
  const stored = { ...state, prontoAtendimento: { ...prontoAtendimento, configuracao: JSON.parse('{"origem":null}') } };
  const renewed = telecareReducer(stored, setActivePA({ idMeeting: 'm-1', customData: {} }));
  expect(renewed.prontoAtendimento).toMatchObject({ posicaoFila: 3, configuracao: { origem: 2 } });
});

test("setting one permission doesn't change the other", () => {
  const camera = telecareReducer(undefined, setTelecarePermission({ cameraPermission: EnumCameraStatus.granted }));
  const both = telecareReducer(camera, setTelecarePermission({ microphonePermission: EnumCameraStatus.denied }));
  expect(both).toMatchObject({ cameraPermission: 'granted', microphonePermission: 'denied', loading: false });
});

test('the credentials of a video call are not stored', () => {
  const meeting = { idMeeting: 'm-1', idAgenda: 9, apiKey: 'secret-1', sessionId: 'secret-2', token: 'secret-3' };
  const stored = selectStoredTelecare(telecareReducer(undefined, setMeetingAtiva(meeting)));
  expect(stored.meetingAtiva).toEqual({ idMeeting: 'm-1', idAgenda: 9 });
});
