/*
 * Checks over HTTP that a pending task is hidden while its chatbot conversation holds a file. The
 * steps build on each other: the page is opened for the first task, a file is uploaded and then
 * deleted in that same talk, and the feed is read again after each change.
 */
import { call } from '../../../testing/call.ts';
import { runningServices } from '../../../testing/running.ts';

const { services } = runningServices();

test('a task leaves the feed while the assistant has a file for it', async () => {
  const { bundle, kxhash } = services.operators[0].aplicacao;
  const { token: authorization } = services.signIn('marina');
  const headers = { bundle, kxhash, instancia_aplicacao: '2', Authorization: authorization };
  const listTasks = async () => {
    const { body } = await call(`${services.url}/hub/listaTarefasPendentesChatbot`, { headers });
    return body.data.data.map(({ taskId }: { taskId: string }) => taskId);
  };
  const tell = (notice: string, body: object) =>
    call(`${services.url}/paginas/chatbot/${notice}`, { method: 'POST', body });

  const all = await listTasks();
  const address = {
    bundle,
    idFuncionalidade: 9010,
    instanciaAplicacao: 2,
    versao: '1',
    plataforma: 'mobile',
    so: 'ios',
  };
  const params = JSON.stringify({ ...address, authorization, taskRequestId: all[0] });
  const page = await call(`${services.url}/paginas/chatbot?params=${Buffer.from(params).toString('base64')}`);
  // The page carries the id of the new talk in its text, and the later notices need it to reach
  // that talk.
  const talkId = /"talk_id":"([^"]+)"/.exec(page.text)?.[1];

  const [fileKey, name] = ['chatbot/1.pdf', 'Pedido.pdf'];
  await tell('upload', { fileKey, talkId });
  // An upload notice without a name doesn't count as a file, so the feed is unchanged.
  expect(await listTasks()).toEqual(all);
  await tell('upload', { fileKey, name, talkId });
  expect(await listTasks()).toEqual(all.slice(1));
  await tell('delete', { talkId, files: [{ fileKey, name, fileName: name, awsFileKey: fileKey }] });
  expect(await listTasks()).toEqual(all);
});
