import { build } from '../build/index.web';
import type { SystemCallEvent, SystemCallId } from '../systemCall/types';
import { create, fontFamily } from './dialog';
import { uncoverApplication } from './trayView';

// Simulates the call screen of iOS.

export const systemCallHandlers = new Map<SystemCallEvent, (call: SystemCallId) => void>();

let call: (SystemCallId & { callerName: string; view?: HTMLElement }) | undefined;

/** The caller's name on the system's screen. */
export const systemCaller = () => call?.callerName;

const report = (event: SystemCallEvent, callUUID: string) => systemCallHandlers.get(event)?.({ callUUID });

export function endSystemCall(callUUID = call?.callUUID) {
  if (!callUUID || call?.callUUID !== callUUID) return;
  call.view?.remove();
  call = undefined;
  queueMicrotask(() => report('endCall', callUUID));
}

export function answerSystemCall() {
  if (!call) return;
  call.view?.remove();
  // Before the application comes to the front, because its call screen then ends the system's call.
  report('answerCall', call.callUUID);
  uncoverApplication();
}

function roundButton(label: string, sign: string, background: string, onclick: () => void) {
  const plain = { background: 'none', border: 'none', color: 'inherit', cursor: 'pointer', font: 'inherit' };
  const button = create('button', '', { ...plain, display: 'grid', gap: '10px' });
  const size = { height: '76px', lineHeight: '76px', width: '76px' };
  button.append(create('span', sign, { ...size, background, borderRadius: '50%', fontSize: '32px' }), label);
  return Object.assign(button, { ariaLabel: label, onclick });
}

function draw(callerName: string) {
  const view = create('section', '', {
    background: 'linear-gradient(#4a5264, #14171f)',
    color: '#fff',
    display: 'flex',
    flexDirection: 'column',
    font: `16px ${fontFamily}`,
    gap: '8px',
    inset: '0',
    padding: '100px 44px 80px',
    position: 'fixed',
    textAlign: 'center',
    zIndex: '10002',
  });
  const answers = create('div', '', { display: 'flex', justifyContent: 'space-between', marginTop: 'auto' });
  answers.append(
    roundButton('Recusar', '✕', '#eb4e3d', () => endSystemCall()),
    roundButton('Aceitar', '✓', '#34a853', answerSystemCall),
  );
  view.ariaLabel = 'Tela de chamada do sistema';
  view.append(create('span', build.appName, {}), create('strong', callerName, { fontSize: '30px' }), answers);
  document.body.append(view);
  return view;
}

export function ringSystemCall(callUUID: string, callerName: string) {
  call?.view?.remove();
  call = { callUUID, callerName, view: globalThis.document ? draw(callerName) : undefined };
  report('didDisplayIncomingCall', callUUID);
}
