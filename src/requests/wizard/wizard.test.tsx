/*
 * Drives the request wizard through the whole drawn application, tapping and typing as a member or
 * visitor would, and checks the screen, the store and what the operator's service has received.
 * One service and one store are shared by the tests, so each test first calls start, which clears
 * both and draws the application anew. A test then opens a template, either directly by route or
 * from its list, goes through the steps and presses "ENVIAR". Where a case needs another template
 * or a failure, it sets the service's answer before the step that asks for it. A last argument of
 * 1 limits that answer to one request, after which the usual one is back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { requestFormIds } from '../../../services/features/requests/wizard/forms';
import { terms } from '../../../services/features/terms/data';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { drawApplication, goBack, press, startOperator, tapText } from '../../app/testing';
import { closeAlert } from '../../core/alert';
import { forgetWaitingAlerts } from '../../core/alert/waiting';
import { getConfigurador, updateConfigSuccess } from '../../core/config';
import { renderizadorFuncionalidade } from '../../core/functionalities';
import { setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import { getCurrentRoute, navigate, reset } from '../../core/navigation/service';
import { store } from '../../core/store';
import { onPressNotification } from '../../notifications/press';
import { moveFrom, tapQuickly } from '../../platform/touch/testing';
import { getConfigTemplateSolicitacao, getErrorConfigTemplateSolicitacao } from './slice';

let services: Services;
/**
 * How many requests had been received when the current test began. If that was 3, sent() starts at
 * the fourth, so the requests of earlier tests don't count.
 */
let earlier: number;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

const forms = requestFormIds.zelumar;
/**
 * The other steps in these templates have places from 1 to 3, so place 9 puts this one last; one
 * case sets a step at 10, behind it. Its title, "Fim", is what tests wait for to know that a
 * request went through.
 */
const closing = { tipo: 'encerramento', ordem: 9, titulo: 'Fim' };
/** Without these the service refuses a request. */
const ids = { idTemplateSolicitacao: '702', idConfigClienteAssunto: '4702' };

/**
 * Goes straight to the wizard, with no list below it. Tests about what outlives the wizard while
 * its list is open use renderizadorFuncionalidade instead.
 */
const open = (idTemplateSolicitacao: string, idFuncionalidade = '50') =>
  act(() =>
    navigate('TemplateSolicitacaoWithoutLoginStack', {
      idTemplateSolicitacao,
      idFuncionalidade,
      idTipoOcorrencia: '32',
    }),
  );

/**
 * Without a login the test runs as a visitor. The member is logged out even if another one logs in
 * next, so that nothing of the last test's session is left, and the application is drawn last,
 * when the store is ready.
 */
async function start(login?: string) {
  services.reset();
  earlier = services.received('solicitacao').length;
  forgetWaitingAlerts();
  store.dispatch(closeAlert());
  store.dispatch(setLogoutSuccess());
  if (login) store.dispatch(setLoginSuccess(services.signIn(login)));
  await drawApplication();
}

/**
 * Holds refused requests too: a sending that fails and a second one that succeeds give two
 * entries.
 */
const sent = () =>
  services
    .received('solicitacao')
    .slice(earlier)
    .map(({ body }) => (body as { negocio: object }).negocio);
/**
 * Waits for the field, so a caller may type right after the press that opens the step.
 */
const type = async (label: RegExp, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
const held = () => getConfigTemplateSolicitacao(store.getState());
/**
 * The state with neither a template nor answers. Tests compare it with toEqual, so any answer left
 * behind makes them fail.
 */
const nothing = { dataDriver: {} };

/**
 * Ends at the instructions of the chosen kind where it has some, so most callers press "PRÓXIMO"
 * once more to reach the form or the terms.
 */
async function chooseKind(kind: string, idFuncionalidade?: string) {
  await open('702', idFuncionalidade);
  await tapText('Caio Bragante Tourivo');
  await tapText(kind);
  await press('PRÓXIMO', 2);
}

/**
 * The description must be empty when the entry opens, or the text of the entry before it would
 * have been carried over. The wait for the list's heading lets a caller add the next entry at
 * once.
 */
async function addEntry(text: string) {
  await press('ADICIONAR REGISTRO');
  expect((await screen.findByLabelText(/^Descrição/)).props.value).toBeFalsy();
  await tapText('Comprovante de endereço');
  await type(/^Descrição/, text);
  await press('SALVAR', 2);
  await screen.findByText('Registros adicionados:');
}

/** What the list of entries shows. */
const listed = () => screen.queryAllByText(/^(Luz|Água|Gás)$/).map(({ props }) => props.children);

/**
 * Pass the text of the button to choose, or nothing where no question is expected; the title must
 * then be empty. The alert is closed before the button's handler runs, since closing it afterwards
 * would also close one that the handler opens.
 */
async function pressNotification(answer?: string) {
  await act(() => onPressNotification({ notification: { data: { idf: '1' } } }));
  const { title, buttons } = store.getState().alert;
  expect(title).toBe(answer ? 'Sair da solicitação?' : '');
  const button = buttons?.find(({ text }) => text === answer);
  await act(() => {
    store.dispatch(closeAlert());
    button?.onPress?.();
  });
}

test('a pressed notification asks before it closes a form with typed answers', async () => {
  await start('marina');
  await act(() => reset({ routes: [{ name: 'TabInicial' }] }));
  await chooseKind('Perda ou roubo');
  // A person and a kind have been chosen but nothing typed, so the notification opens without a
  // question.
  await pressNotification();
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ListaNotificacoes'));
  await chooseKind('Perda ou roubo');
  await press('PRÓXIMO');
  await press('ADICIONAR REGISTRO');
  await type(/^Descrição/, 'Luz');
  // The text is in an entry that isn't saved yet. It counts as an answer all the same, and "Ficar"
  // must leave it in the field.
  await pressNotification('Ficar');
  expect(screen.getByLabelText(/^Descrição/)).toHaveDisplayValue('Luz');
  await pressNotification('Abrir');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ListaNotificacoes'));
});

test("a failed sending loses no entries; they are sent once, and then the member can't go back to them", async () => {
  await start('marina');
  await chooseKind('Perda ou roubo');
  await press('PRÓXIMO');
  await screen.findByText('Ainda não há registros');
  expect(screen.getByRole('button', { name: 'PRÓXIMO' })).toBeDisabled();
  for (const text of ['Luz', 'Água', 'Gás']) await addEntry(text);
  // Three entries fill the list, so no fourth can be added until one is deleted.
  expect(screen.getByRole('button', { name: 'ADICIONAR REGISTRO' })).toBeDisabled();
  // A tap at an entry that has just moved there, as when one above has got its answers, deletes nothing.
  const bins = screen.getAllByRole('button', { name: /^Excluir registro/ });
  await tapQuickly(async () => {
    await moveFrom(bins[0], bins[1]);
    await press('Excluir registro 2');
  });
  // If the tap had deleted an entry, two would be left and this button would be enabled.
  expect(screen.getByRole('button', { name: 'ADICIONAR REGISTRO' })).toBeDisabled();
  // Nor does a second quick tap, which may meet any other.
  await tapQuickly(async () => {
    // The first tap deletes "Água" and the second must do nothing, which leaves "Luz" and "Gás".
    await press('Excluir registro 2');
    await press('Excluir registro 1');
  });
  expect(listed()).toEqual(['Luz', 'Gás']);
  expect(screen.getByRole('button', { name: 'ADICIONAR REGISTRO' })).toBeEnabled();
  await press('PRÓXIMO');
  await screen.findByText('LI E ACEITO OS TERMOS');
  const read = terms.find(({ id_termo_uso_plat }) => id_termo_uso_plat === '1270');
  // Changes the terms after the member has been shown them. Accepting the old text must then fail,
  // show the new one and ask again, so that nobody accepts words they haven't seen.
  Object.assign(read ?? {}, { versao: '2.2', conteudo_termo_uso: '<p>Agora também por carta.</p>' });
  await press('LI E ACEITO OS TERMOS');
  await waitFor(() => expect(store.getState().alert.message).toMatch(/^Estes termos mudaram/));
  await act(() => void store.dispatch(closeAlert()));
  await screen.findByText('Agora também por carta.');
  await press('LI E ACEITO OS TERMOS');
  await screen.findByText('ENVIAR');
  // Accepting the terms sends nothing by itself; that waits for "ENVIAR".
  expect(sent()).toEqual([]);

  // Refuses one request. The entries must survive it, because the second "ENVIAR" sends them
  // without any new typing.
  services.set('solicitacao', { status: 500, body: { message: 'Volte já.' } }, 1);
  await press('ENVIAR', 2);
  await waitFor(() => expect(JSON.stringify(store.getState().alert)).toContain('Volte já.'));
  await press('ENVIAR', 2);
  await screen.findByText('PROTOCOLO');
  // The refused request and the accepted one. A third would mean that the same entries were sent
  // twice.
  expect(sent()).toHaveLength(2);
  // Arrays in toMatchObject must have the same length, so this also proves that the deleted "Água"
  // isn't sent.
  expect(sent()[1]).toMatchObject({
    chaveUnica: '4101-0002',
    idSolicitacaoTemplateTipo: '21',
    idConfigClienteAssunto: '4721',
    formularios: [{ idForm: forms.documents, formData: [{ descricao: 'Luz' }, { descricao: 'Gás' }] }],
  });

  // After a success, going back leaves the wizard altogether and the store holds nothing, so the
  // same request can't be sent again.
  await goBack();
  expect(screen.queryByText('ENVIAR')).toBeNull();
  expect(screen.queryByText('PROTOCOLO')).toBeNull();
  expect(held()).toEqual(nothing);
}, 60_000);

test('a kind of request without a form opens the next step; refusing the terms goes back', async () => {
  await start('marina');
  await chooseKind('Cartão danificado');
  await press('PRÓXIMO');
  await press('NÃO ACEITO');
  // Refusing leads to the step before the terms, here the instructions, and the member can go on
  // from there to the terms again.
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('InformativoTipoSolicitacao'));
  await press('PRÓXIMO');
  await press('LI E ACEITO OS TERMOS');
  await press('ENVIAR');
  await screen.findByText('Pedido enviado');
  // A kind without a form still gets an entry, which holds just the id of its step.
  expect(sent()[0]).toHaveProperty('formularios', [{ idStepConfig: '7022' }]);
});

test("a declaration for each request isn't replaced by that for an earlier one", async () => {
  await start('marina');
  await chooseKind('Cartão danificado');
  await press('PRÓXIMO');
  // The check reports an acceptance, as from an earlier request, while the confirmation for this
  // one fails once. The wizard must report the failure and stay at the terms, not go on because of
  // the earlier acceptance.
  services.set('termosUsoVerificarAceite', { body: { data: { aceito: true } } });
  services.set('termosUsoConfirmarAceite', { body: { status: false } }, 1);
  await press('LI E ACEITO OS TERMOS');
  await waitFor(() => expect(store.getState().alert.message).toMatch(/^Não foi possível/));
  await act(() => void store.dispatch(closeAlert()));
  expect(screen.queryByText('ENVIAR')).toBeNull();
  await press('LI E ACEITO OS TERMOS');
  await screen.findByText('ENVIAR');
});

test('after a lost answer the list and its history say that they are being renewed, until the request shows', async () => {
  await start('marina');
  await press('Agora não');
  await screen.findByText('Serviços');
  const openList = () => act(() => void renderizadorFuncionalidade('10'));
  await openList();
  await screen.findByText('Fisioterapia');
  await chooseKind('Cartão danificado', '10');
  await press('PRÓXIMO');
  await press('LI E ACEITO OS TERMOS');
  // The answer is lost, so the application can't know whether the request arrived. It tells the
  // member to look in the list before sending again, which could make a duplicate.
  services.set('solicitacao', 'lost', 1);
  await press('ENVIAR');
  await waitFor(() => expect(store.getState().alert.message).toMatch(/confira em Reembolso antes de enviar de novo/));

  // Holds back the list's answer until the test resolves it, so that "Atualizando..." can be seen
  // on both screens without depending on timing.
  const seen = Promise.withResolvers<void>();
  services.set('kxHub/reembolsos/lista', { delay: seen.promise });
  await openList();
  await screen.findByText('Atualizando...');
  await press('Histórico');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('HistoricoReembolso'));
  await screen.findByText('Atualizando...');
  // Until the renewed list arrives, the history must not look complete: it lacks the request and
  // says that it is being renewed.
  expect(screen.queryByText(/Cartão danificado/)).toBeNull();
  seen.resolve();
  await screen.findByText(/Cartão danificado/);
  await waitFor(() => expect(screen.queryByText('Atualizando...')).toBeNull());
}, 60_000);

// Each row gives the fault of the call that fills the form, the street then shown, and how many
// notes of the operator appear. A 404 means that there is no data, so the note stays; after the
// other two faults it is left out.
test.each([
  ['with what the server knows', undefined, 'Rua das Gaivotas, 120', 1],
  ['without it when that call fails', 'errorPage', '', 0],
  ['without it under maintenance', { body: { status: false, message: 'Sistema em manutenção.' } }, '', 0],
  ["without it when the server has none, below the operator's note", { status: 404 }, '', 1],
] as const)('a step without kinds opens its form, filled %s', async (_, fault, street, notes) => {
  await start('marina');
  if (fault) services.set('formPreLoadData', fault);
  await open('703', '16');
  await tapText('Caio Bragante Tourivo');
  expect((await screen.findByLabelText(/^Rua e número/)).props.value ?? '').toBe(street);
  expect(screen.queryAllByText(/^Trouxemos o que consta/)).toHaveLength(notes);
  // The name comes from the person chosen in the step before, so it is filled in even when the
  // call fails.
  expect(screen.getByLabelText(/^Beneficiário/)).toHaveDisplayValue('Caio Bragante Tourivo');
  await goBack();
  expect(getCurrentRoute()?.name).toBe('TemplateSolicitacao');
});

// The last column is the identification expected in the request. It has a field of its own there,
// apart from the other forms, and is undefined for a member, who isn't asked for it.
test.each([
  [
    'a visitor identifies himself',
    undefined,
    { idForm: forms.contact, formData: { nome: 'Iara', email: 'i@a.example' } },
  ],
  ['a member passes over the identification', 'marina', undefined],
])('%s', async (_, login, identificacao) => {
  await start(login);
  await open('705', '4');
  if (!login) {
    await type(/^Nome completo/, 'Iara');
    await type(/^E-mail/, 'i@a.example');
    await press('PRÓXIMO');
  }
  await tapText('Telefone');
  await type(/^Qual é a informação/, 'Outro número');
  await press('ENVIAR');
  await press('CONCLUIDO');
  expect((sent()[0] as { identificacao?: object }).identificacao).toEqual(identificacao);
  expect(held()).toEqual(nothing);
});

test.each([
  ['LI E ACEITO OS TERMOS', 'ENVIAR', 'StepTemplateSolicitacao'],
  ['NÃO ACEITO', 'PRÓXIMO', 'TemplateSolicitacao'],
])(
  'a visitor whom the server refuses to record as having read the terms goes on after %s',
  async (choice, next, route) => {
    await start();
    // The identification is followed directly by the terms, so accepting them leads to "ENVIAR"
    // and refusing them leads back to the identification.
    const steps = [
      { tipo: 'identificacao', ordem: 1, formulario: { idForm: forms.contact } },
      { tipo: 'termos', ordem: 2, idTermosUso: '1270' },
      closing,
    ];
    services.set('template', { body: { chave: 'a', steps } }, 1);
    await open('705', '4');
    await type(/^Nome completo/, 'Iara');
    await type(/^E-mail/, 'i@a.example');
    await press('PRÓXIMO');
    await press(choice);
    await screen.findByText(next);
    expect(getCurrentRoute()?.name).toBe(route);
    // A member whose acceptance can't be recorded gets an alert and stays at the terms, but a
    // visitor goes on without one.
    expect(store.getState().alert.visible).toBe(false);
  },
);

// The second column is the e-mail expected in the second form: empty after a plain form, and taken
// over when the first form belongs to the step for the kind.
test.each([
  ['formulario', ''],
  ['template_tipo', 'i@a.example'],
])('two steps with the same form, the first a %s, keep separate answers', async (tipo, taken) => {
  await start('marina');
  const formulario = { idForm: forms.contact };
  const first = { tipo, ordem: 1, formulario, solicitacaoTemplateTipo: [] };
  const steps = [first, { tipo: 'formulario', ordem: 2, formulario }, closing];
  services.set('template', { body: { chave: 'a', steps } }, 1);
  await open('702');
  await type(/^Nome completo/, 'Iara');
  await type(/^E-mail/, 'i@a.example');
  await press('PRÓXIMO');
  // Both forms have the same labels, so this button, which the last step has, shows that the
  // second form is open.
  await screen.findByText('ENVIAR');
  expect((await screen.findByLabelText(/^Nome completo/)).props.value).toBeFalsy();
  // The form asks for the e-mail that the chosen kind's form has.
  expect(screen.getByLabelText(/^E-mail/).props.value ?? '').toBe(taken);
  await type(/^Nome completo/, 'Davi');
  await goBack();
  // "Davi" was typed under the same form id, so answers held by that id alone would show it here
  // instead of "Iara".
  expect(screen.getByLabelText(/^Nome completo/)).toHaveDisplayValue('Iara');
});

test('what an earlier form has filled in follows its correction; what the member typed stays', async () => {
  await start('marina');
  const formulario = { idForm: forms.contact };
  const first = { tipo: 'template_tipo', ordem: 1, formulario, solicitacaoTemplateTipo: [] };
  const steps = [
    first,
    { tipo: 'formulario', ordem: 2, formulario },
    { tipo: 'termos', ordem: 3, idTermosUso: '1270' },
    closing,
  ];
  services.set('template', { body: { chave: 'a', steps } }, 1);
  await open('702');
  // Without an e-mail the field is left as it is, whether it was filled in or typed.
  const fill = async (nome: string, email?: string) => {
    await type(/^Nome completo/, nome);
    if (email) await type(/^E-mail/, email);
    await press('PRÓXIMO');
  };
  const email = async () => (await screen.findByLabelText(/^E-mail/)).props.value;
  await fill('Iara', 'i@a.example');
  // The empty name shows that the second form has opened, as its labels are the same as those of
  // the first.
  await waitFor(async () => expect(screen.getByLabelText(/^Nome completo/).props.value).toBeFalsy());
  expect(await email()).toBe('i@a.example');
  await fill('Davi');
  // The words name the screens that are left, in order; the loops with goBack below do the same.
  for (const _ of ['the terms', 'the second form']) await goBack();
  await fill('Iara', 'iara@a.example');
  await waitFor(async () => expect(await email()).toBe('iara@a.example'));
  expect(screen.getByLabelText(/^Nome completo/)).toHaveDisplayValue('Davi');
  await fill('Davi', 'davi@a.example');
  for (const _ of ['the terms', 'the second form']) await goBack();
  await fill('Iara', 'i@a.example');
  await waitFor(() => expect(screen.getByLabelText(/^Nome completo/)).toHaveDisplayValue('Davi'));
  expect(await email()).toBe('davi@a.example');
});

test('a form keeps its answers when it opens again, unless the member has chosen another person or kind', async () => {
  await start('marina');
  await open('702');
  await tapText('Caio Bragante Tourivo');
  await tapText('O cartão não chegou');
  await press('PRÓXIMO');
  await type(/^Ponto de referência/, 'Farol');
  // Empties a field that had been filled in. When the form opens again, the name must not come
  // back, since an empty answer is an answer too.
  await type(/^Beneficiário/, '');
  await press('PRÓXIMO');
  await screen.findByText('LI E ACEITO OS TERMOS');
  for (const _ of ['the terms', 'the form', 'the kind']) await goBack();

  // Hides the outer held within this test: it reads the street, the reference point and the
  // beneficiary from the screen, in that order.
  const held = async () =>
    Promise.all(
      [/^Rua e número/, /^Ponto de referência/, /^Beneficiário/].map(
        async (label) => (await screen.findByLabelText(label)).props.value,
      ),
    );
  // The form must show the answers it holds, with no notice of a failure, even if the call that
  // fills it fails on reopening.
  services.set('formPreLoadData', 'errorPage', 1);
  await tapText('Caio Bragante Tourivo');
  await press('PRÓXIMO');
  expect(await held()).toEqual(['Rua das Gaivotas, 120', 'Farol', '']);
  expect(screen.queryByText(/^Não foi possível trazer/)).toBeNull();
  for (const _ of ['the form', 'the kind']) await goBack();
  await tapText('Nina Corvalhes Tourivo');
  await press('PRÓXIMO');
  // Another person starts with a form of their own, filled with their name and without "Farol".
  // Caio's answers are put aside, not deleted, as the next check shows.
  expect(await held()).toEqual(['Rua das Gaivotas, 120', '', 'Nina Corvalhes Tourivo']);
  for (const _ of ['the form', 'the kind']) await goBack();
  await tapText('Caio Bragante Tourivo');
  await press('PRÓXIMO');
  expect(await held()).toEqual(['Rua das Gaivotas, 120', 'Farol', '']);

  await press('PRÓXIMO');
  await screen.findByText('LI E ACEITO OS TERMOS');
  for (const _ of ['the terms', 'the form']) await goBack();
  // Another kind of request has another form, and its list of entries must start empty.
  await tapText('Perda ou roubo');
  for (const _ of ['the kind', 'its instructions']) await press('PRÓXIMO');
  await screen.findByText('Ainda não há registros');
});

// Each row gives whom the first entries are for, whom the others are for, and the ids that the
// request must then carry.
test.each([
  ['child', 'Caio Bragante Tourivo', 'Nina Corvalhes Tourivo', { chaveUnica: '4101-0004' }],
  ['contract', /^7788120001/, /^9903450001/, { chaveUnica: '4101-0001', numeroContrato: '0410-990345' }],
])(
  'what was begun for one %s is never sent for another, and waits until that one is chosen again',
  async (_, one, other, owner) => {
    await start('marina');
    await act(() => reset({ routes: [{ name: 'TabInicial' }] }));
    await act(() => void renderizadorFuncionalidade('50'));
    await press('Nova solicitação');
    await tapText(one);
    await tapText('Perda ou roubo');
    for (const _ of ['the kind', 'its instructions']) await press('PRÓXIMO');
    await addEntry('Luz');
    const leaveList = async () => {
      for (const _ of ['the entries', 'the instructions', 'the kind']) await goBack();
    };
    // Waits until nothing is loading, so that listed() doesn't read the entries before those of
    // this person are there.
    const goOnFor = async (person: string | RegExp) => {
      await tapText(person);
      for (const _ of ['the kind', 'its instructions']) await press('PRÓXIMO');
      await screen.findByText('ADICIONAR REGISTRO');
      await waitFor(() => expect(screen.queryByText('Carregando...')).toBeNull());
    };

    // Goes back to the choice and then out of the wizard to its list. The entry "Luz" must outlive
    // that, because the list is still open.
    await leaveList();
    await goBack();
    await press('Nova solicitação');
    await goOnFor(other);
    await screen.findByText('Ainda não há registros');
    // The form on screen is empty, but the question must still come: leaving would lose what was
    // begun for the first one.
    await pressNotification('Ficar');
    await addEntry('Gás');
    await leaveList();
    await goOnFor(one);
    expect(listed()).toEqual(['Luz']);
    await leaveList();
    await goOnFor(other);
    expect(listed()).toEqual(['Gás']);
    await press('PRÓXIMO');
    await press('LI E ACEITO OS TERMOS');
    await press('ENVIAR');
    await screen.findByText('PROTOCOLO');
    // Exactly one request, with the ids of the second one and "Gás" alone; "Luz" must not be in
    // it.
    expect(sent()).toMatchObject([{ ...owner, formularios: [{ formData: [{ descricao: 'Gás' }] }] }]);
  },
);

test('another kind of request also empties the forms of those who were chosen earlier', async () => {
  await start('marina');
  const kinds = ['Perda', 'Dano'].map((assunto) => ({ idSolicitacaoTemplateTipo: assunto, assunto }));
  // The kind comes before the person here, so the member can change the kind after forms have been
  // filled in for several people.
  const steps = [
    { tipo: 'template_tipo', ordem: 1, solicitacaoTemplateTipo: kinds },
    { tipo: 'grupo_familiar', ordem: 2 },
    { tipo: 'formulario', ordem: 3, formulario: { idForm: forms.address } },
    closing,
  ];
  services.set('template', { body: { chave: 'a', ...ids, steps } }, 1);
  await open('702');
  const goOnFor = async (kind: string, person: string) => {
    await tapText(kind);
    await press('PRÓXIMO');
    await tapText(person);
    await screen.findByLabelText(/^Ponto de referência/);
  };
  await goOnFor('Perda', 'Caio Bragante Tourivo');
  await type(/^Ponto de referência/, 'Farol');
  // A refused sending keeps the answers, so "Farol" is still held for Caio when the choices change
  // below.
  services.set('solicitacao', { status: 500, body: { message: 'Volte já.' } }, 1);
  await press('ENVIAR');
  await waitFor(() => expect(sent()).toHaveLength(1));
  // The first round changes just the person, whose form is new. The second returns to Caio with
  // another kind: his "Farol" would come back, as answers are held for each person, if the new
  // kind didn't empty his form as well.
  for (const [kind, person] of [
    ['Perda', 'Nina Corvalhes Tourivo'],
    ['Dano', 'Caio Bragante Tourivo'],
  ]) {
    for (const _ of ['the form', 'the person']) await goBack();
    await goOnFor(kind, person);
    expect(screen.getByLabelText(/^Ponto de referência/).props.value).toBeFalsy();
  }
});

test('a form before the choice of a person has no data of the one who was chosen last time', async () => {
  await start('marina');
  const first = { tipo: 'formulario', ordem: 1, formulario: { idForm: forms.address } };
  const steps = [
    first,
    { tipo: 'grupo_familiar', ordem: 2 },
    { tipo: 'termos', ordem: 3, idTermosUso: '1270' },
    closing,
  ];
  services.set('template', { body: { chave: 'a', ...ids, steps } }, 1);
  await act(() => reset({ routes: [{ name: 'TabInicial' }] }));
  await act(() => void renderizadorFuncionalidade('50'));
  // The first round chooses Caio after the form. In the second the form opens before any choice,
  // so his name must not be in it, although the list has stayed open and the template is the same.
  for (const _ of ['at first', 'after the choice']) {
    await press('Nova solicitação');
    await screen.findByLabelText(/^Rua e número/);
    expect(screen.getByLabelText(/^Beneficiário/).props.value).toBeFalsy();
    await press('PRÓXIMO');
    await tapText('Caio Bragante Tourivo');
    await screen.findByText('LI E ACEITO OS TERMOS');
    for (const _ of ['the terms', 'the person', 'the form']) await goBack();
  }
});

test.each([
  ['on return from its instructions', { instrucoes: '<p>Leia</p>' }],
  ['before the request is sent', { instrucoes: '' }],
])('a step without kinds offers a way on %s', async (_, own) => {
  await start('marina');
  // With no kinds, the step offers its own subject as the one choice, already marked.
  const step = { tipo: 'template_tipo', ordem: 1, assunto: 'Outro assunto', solicitacaoTemplateTipo: [], ...own };
  services.set('template', { body: { chave: 'a', ...ids, steps: [step, closing] } }, 1);
  services.set('solicitacao', { body: { data: { protocolo: '77' } } });
  await open('702');
  if (own.instrucoes) {
    // Since there is nothing to choose, the instructions open by themselves. Going back from them
    // must show the choice and a button, or the member would be stuck there.
    await waitFor(() => expect(getCurrentRoute()?.name).toBe('InformativoTipoSolicitacao'));
    await goBack();
  }
  expect(await screen.findByRole('radio', { name: 'Outro assunto' })).toBeChecked();
  // The marked choice must not count as a tap that sends the request.
  expect(sent()).toEqual([]);
  await press(own.instrucoes ? 'PRÓXIMO' : 'ENVIAR');
  if (own.instrucoes) return expect(getCurrentRoute()?.name).toBe('InformativoTipoSolicitacao');
  await screen.findByText('Fim');
  expect(sent()).toHaveLength(1);
  // The operator shows the protocol only where its template says so.
  expect(screen.queryByText('PROTOCOLO')).toBeNull();
});

test("a step for terms that the operator doesn't have is left out, and the one before it sends", async () => {
  await start('marina');
  // kindsOf is declared further down, which works because the body of a test runs after the whole
  // module has been evaluated.
  const kinds = { ...kindsOf(), ordem: 1 };
  // The step for the terms has no idTermosUso, so it is dropped, and "ENVIAR" moves to the step
  // for the kinds.
  services.set('template', { body: { chave: 'a', ...ids, steps: [kinds, { tipo: 'termos', ordem: 2 }, closing] } }, 1);
  services.set('solicitacao', { body: {} });
  await open('702');
  await tapText('Dano');
  await press('ENVIAR');
  await screen.findByText('Fim');
});

/**
 * The ids are the positions in the list: "Perda" is 0 and "Dano" is 1.
 */
const kindsOf = (instrucoes?: string) => ({
  tipo: 'template_tipo',
  solicitacaoTemplateTipo: ['Perda', 'Dano'].map((assunto, id) => ({
    idSolicitacaoTemplateTipo: id,
    assunto,
    instrucoes,
  })),
});

test.each([
  ['person', { tipo: 'grupo_familiar' }, 'Nina Corvalhes Tourivo', { chaveUnica: '4101-0004' }],
  ['kind', kindsOf(), 'Dano', { idSolicitacaoTemplateTipo: 1 }],
  ['kind with instructions', kindsOf('<p>Leia</p>'), 'Dano', { idSolicitacaoTemplateTipo: 1 }],
])('the choice of the last %s is marked, and only "ENVIAR" sends it', async (_, step, name, choice) => {
  await start('marina');
  services.set('template', { body: { chave: 'a', ...ids, steps: [{ ...step, ordem: 1 }, closing] } }, 1);
  services.set('solicitacao', { body: {} });
  await open('702');
  // Chooses another one first, so that the mark has to move and the request has to carry the
  // second choice.
  await tapText(step.tipo === 'grupo_familiar' ? 'Caio Bragante Tourivo' : 'Perda');
  await tapText(name);
  // getByRole fails if it finds more than one, so this also proves that the first choice is no
  // longer marked.
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(new RegExp(name));
  if (screen.queryByText('PRÓXIMO')) await press('PRÓXIMO');
  await screen.findByText('ENVIAR');
  expect(sent()).toEqual([]);
  await press('ENVIAR');
  await screen.findByText('Fim');
  expect(sent()).toMatchObject([choice]);
});

test('going back while a sending fails loses no answer', async () => {
  await start('marina');
  await open('703', '16');
  await tapText('Caio Bragante Tourivo');
  await type(/^Ponto de referência/, 'Farol');
  // The delay leaves time to go back before the refusal arrives.
  services.set('solicitacao', { delay: 1000, status: 500, body: { message: 'Volte já.' } }, 1);
  await press('ENVIAR');
  await screen.findByText('Carregando...');
  await goBack();
  await waitFor(() => expect(JSON.stringify(store.getState().alert)).toContain('Volte já.'));
  expect(screen.getByLabelText(/^Ponto de referência/)).toHaveDisplayValue('Farol');
});

/**
 * Starts from the list, which stays open below the wizard. The button's text has no accents here,
 * unlike that of the list '50'.
 */
async function begin() {
  await act(() => void renderizadorFuncionalidade('16'));
  await press('Nova solicitacao');
}

const refusal = { status: 500, body: { message: 'Volte já.' } };
const beginWithoutList = () => open('703', '16');

// The columns are the way to open the form, the service's answer, the text that the alert must
// contain, and the reference point found on reopening: empty once the request was accepted,
// "Farol" if it was refused.
test.each([
  ['its protocol', begin, {}, 'PROTOCOLO', ''],
  ['its refusal, and finds what they sent', begin, refusal, 'Volte já.', 'Farol'],
  ['the same with no list open', beginWithoutList, refusal, 'Volte já.', 'Farol'],
])('a member who opens a notification during the sending reads %s', async (_, openForm, outcome, told, kept) => {
  await start('marina');
  await act(() => reset({ routes: [{ name: 'TabInicial' }] }));
  await openForm();
  await tapText('Caio Bragante Tourivo');
  await type(/^Ponto de referência/, 'Farol');
  // The answer waits until the list of notifications is open, so that the outcome arrives when the
  // wizard is no longer on screen.
  const answer = Promise.withResolvers<void>();
  services.set('solicitacao', { delay: answer.promise, ...outcome }, 1);
  await press('ENVIAR');
  await pressNotification('Abrir');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ListaNotificacoes'));
  answer.resolve();
  await waitFor(() => expect(JSON.stringify(store.getState().alert)).toMatch(new RegExp(told, 'i')));
  // The outcome is told in an alert and must not take the member away from the screen they opened.
  expect(getCurrentRoute()?.name).toBe('ListaNotificacoes');
  await openForm();
  await tapText('Caio Bragante Tourivo');
  expect(await screen.findByLabelText(/^Ponto de referência/)).toHaveDisplayValue(kept);
});

test('a request that is started while another one is being sent opens after that', async () => {
  await start('marina');
  await act(() => reset({ routes: [{ name: 'TabInicial' }] }));
  await begin();
  await tapText('Caio Bragante Tourivo');
  await type(/^Ponto de referência/, 'Farol');
  const answer = Promise.withResolvers<void>();
  services.set('solicitacao', { delay: answer.promise }, 1);
  await press('ENVIAR');
  // Starts a second request while the first has no answer yet. Its steps are used after that
  // answer, and they must hold nothing of Caio's request.
  await begin();
  answer.resolve();
  await waitFor(() => expect(JSON.stringify(store.getState().alert)).toMatch(/protocolo/i));
  await tapText('Nina Corvalhes Tourivo');
  expect(await screen.findByLabelText(/^Beneficiário/)).toHaveDisplayValue('Nina Corvalhes Tourivo');
});

test('a half-written request can be sent even if the operator removes its functionality meanwhile', async () => {
  await start('marina');
  await act(() => reset({ routes: [{ name: 'TabInicial' }] }));
  await begin();
  await tapText('Caio Bragante Tourivo');
  await type(/^Ponto de referência/, 'Farol');
  // Kept so that it can be put back at the end: the store is shared, and start doesn't restore the
  // configuration.
  const config = getConfigurador(store.getState());
  await act(() => void store.dispatch(updateConfigSuccess({ ...config, dashBoard: [] })));
  await press('ENVIAR');
  await press('CONCLUIDO');
  expect(JSON.stringify(sent())).toContain('Farol');
  store.dispatch(updateConfigSuccess(config));
});

test('a template that arrives after the wizard has closed is dropped', async () => {
  await start('marina');
  // The template arrives 300 ms late, when the member has already gone back. untilQuiet lets it
  // arrive before the store is checked, as a check made at once would prove nothing.
  services.set('template', { delay: 300 }, 1);
  await open('702');
  await goBack();
  await untilQuiet();
  expect(held()).toEqual(nothing);
});

test('a template is loaded once for the same request, until the list closes', async () => {
  await start('marina');
  await act(() => reset({ routes: [{ name: 'TabInicial' }] }));
  const before = services.received('template').length;
  // The numbers are totals since the start: with 4 requests before, the rounds expect 5, 5 and 6.
  // The second opening of '50' uses the template held in the store, and '51' loads its own.
  for (const [list, fetches] of [
    ['50', 1],
    ['50', 1],
    ['51', 2],
  ] as const) {
    await act(() => void renderizadorFuncionalidade(list));
    await press('Nova solicitação');
    await screen.findByText('Caio Bragante Tourivo');
    expect(services.received('template')).toHaveLength(before + fetches);
    await goBack();
  }
  expect(held()).toMatchObject({ idFuncionalidade: '51' });
  // Leaving the wizard kept the template; leaving the list drops it.
  await goBack();
  expect(held()).toEqual(nothing);
});

test('a template that failed to load has a retry', async () => {
  await start('marina');
  // Just one request is lost, so the retry gets the usual template.
  services.set('template', 'lost', 1);
  await open('702');
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Caio Bragante Tourivo');
});

// The second column holds the steps added at the end, the third the title expected after sending.
// Without a closing step the wizard shows a title of its own, and a last step of an unknown kind
// is taken as the closing one.
test.each([
  ['without a closing step, and with null for its kinds', [], 'Solicitação enviada'],
  ['whose last step is of an unknown kind', [{ ...closing, tipo: 'fim' }], 'Fim'],
  ['whose closing step comes first', [{ ...closing, ordem: 0 }], 'Fim'],
])('a template %s leaves out no other step', async (_, last, title) => {
  await start('marina');
  const kind = {
    tipo: 'template_tipo',
    ordem: 2,
    solicitacaoTemplateTipo: null,
    formulario: { idForm: forms.contact },
  };
  // The array isn't in the order of the places: the person (1) must come first, then the kind (2)
  // and the terms (3). The kind has null for its choices, so its form opens directly.
  const steps = [
    { tipo: 'termos', ordem: 3, idTermosUso: '1270' },
    { tipo: 'grupo_familiar', ordem: 1 },
    kind,
    ...last,
  ];
  services.set('template', { body: { chave: 'a', ...ids, steps } }, 1);
  services.set('solicitacao', { body: {} }, 1);
  await open('702');
  await tapText('Caio Bragante Tourivo');
  await type(/^Nome completo/, 'Iara');
  await type(/^E-mail/, 'i@a.example');
  await press('PRÓXIMO');
  await press('LI E ACEITO OS TERMOS');
  await screen.findByText('ENVIAR');
  expect(sent()).toEqual([]);
  await press('ENVIAR');
  await screen.findByText(title);
  expect(sent()).toMatchObject([{ chaveUnica: '4101-0002', formularios: [{ formData: [{ nome: 'Iara' }] }] }]);
});

test('a step without a place follows the one before it, and its kind may be in capitals', async () => {
  await start('marina');
  // The terms have no place and follow the closing step in the array, yet they must be shown
  // before anything is sent.
  const steps = [{ tipo: 'GRUPO_FAMILIAR', ordem: 1 }, closing, { tipo: 'Termos', ordem: null, idTermosUso: '1270' }];
  services.set('template', { body: { chave: 'a', ...ids, steps } }, 1);
  await open('702');
  await tapText('Caio Bragante Tourivo');
  await screen.findByText('LI E ACEITO OS TERMOS');
  expect(sent()).toEqual([]);
});

// Place 2 is before the closing step and place 10 behind it. As the template has a proper closing
// step, the unknown one isn't taken for it even in the last place.
test.each([2, 10])('a template with a step for newer versions in place %i says so at once', async (ordem) => {
  await start('marina');
  const steps = [{ tipo: 'grupo_familiar', ordem: 1 }, { tipo: 'assinatura', ordem }, closing];
  services.set('template', { body: { chave: 'a', steps } }, 1);
  await open('702');
  await screen.findByText('Atualize o aplicativo');
  // The step for the person comes first and is known, but it isn't shown, so nobody fills in a
  // request that they couldn't finish.
  expect(screen.queryByText('Caio Bragante Tourivo')).toBeNull();
});

// The last column tells whether the store holds an error. It does when the steps are missing; in
// the other cases it holds none, and the wizard itself finds that it can't show the template.
test.each([
  ['has no steps', { chave: 'a' }, true],
  ['has no key', { steps: [{ tipo: 'grupo_familiar', ordem: 1 }, closing] }, false],
  ['only closes', { chave: 'a', steps: [closing] }, false],
  [
    'has a form without an id as its first step',
    { chave: 'a', steps: [closing, { tipo: 'formulario', ordem: 1 }] },
    false,
  ],
])('a template that %s shows the error view with a way back', async (_, body, isError) => {
  await start('marina');
  services.set('template', { body }, 1);
  await open('702');
  await screen.findByText('Erro no carregamento');
  expect(Boolean(getErrorConfigTemplateSolicitacao(store.getState()))).toBe(isError);
  await press('Voltar');
  expect(screen.queryByText('Erro no carregamento')).toBeNull();
});
