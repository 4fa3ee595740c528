import { fromAndroid, fromIos } from './message';

test.each([
  [fromAndroid, { data: { 'br.com.quorival.Data': '{"id":7}' } }, { id: 7 }, false],
  [fromAndroid, { data: { 'br.com.quorival.Data': 'null' } }, undefined, false],
  [fromAndroid, { notification: { body: 'Olá' } }, undefined, true],
  [fromIos, { data: { id: 7 }, notification: { title: 'Olá' } }, { id: 7, alert: 'Olá' }, true],
  [fromIos, { data: { id: 7, alert: 'Oi' }, notification: {} }, { id: 7, alert: 'Oi' }, false],
])('case %#: the messages of both phones get the same shape', (translate, delivered, content, hasNotification) => {
  expect(translate(delivered)).toEqual({ content, hasNotification });
});
