/*
 * Checks that both translations give the same shape, also when the record is "null" or missing,
 * and that iOS messages get a missing id from `data` and a missing alert from the title.
 */
import { fromAndroid, fromIos } from './message';

test.each([
  [fromAndroid, { data: { 'br.com.quorival.Data': '{"id":7}' } }, { content: { id: 7 }, hasNotification: false }],
  [fromAndroid, { data: { 'br.com.quorival.Data': 'null' } }, { hasNotification: false }],
  [fromAndroid, { notification: { body: 'Olá' } }, { hasNotification: true }],
  [
    fromIos,
    { data: { id: 7 }, notification: { title: 'Olá' } },
    { messageId: '7', content: { id: 7, alert: 'Olá' }, hasNotification: true },
  ],
  [
    fromIos,
    { messageId: 'm', data: { id: 7, alert: 'Oi' }, notification: {} },
    { messageId: 'm', content: { id: 7, alert: 'Oi' }, hasNotification: false },
  ],
])('case %#: the messages of both phones get the same shape', (translate, delivered, message) => {
  // `toEqual` ignores undefined fields, so the expected messages can leave out `messageId` and
  // `content`.
  expect(translate(delivered)).toEqual(message);
});
