import { type AlertContent, show, showInTurn } from '../alert';
import { findShownName } from '../functionalities/names';
import { markStale } from '../hooks/stale';
import { mensagensPadrao } from '../messages';
import type { ResponseApi } from '../types';
import { type Closing, closeOnceLeft, closePlace, isInFront, openResult, type Result } from './places';

/** What is out of date after a sending, also after one that may not have arrived. */
interface Changes {
  /** The functionalities whose data have changed: screens that show them load again. */
  changes?: string | string[];
  /** Screens whose data have changed and can't load again, by their routes' names. */
  outdated?: string[];
}

interface Failure extends Changes {
  failed: AlertContent;
  /** The server's, if it was asked. If no answer came, the member reads that in place of the message of `failed`. */
  response: ResponseApi | undefined;
  /** If no answer came: what may have happened anyway, where the standard text about a request doesn't fit. */
  inDoubt?: string;
  /**
   * If no answer came: how the member finds out what became of the sending. By default they are sent to the first
   * functionality of `changes` that the operator shows them.
   */
  whenLost?: string;
  /** What closes after the failure, where the screen can't send again. */
  closes?: Closing;
}

/** How a sending went. */
export type Outcome =
  | Failure
  | (Changes & {
      /** An alert with the outcome, if there is no `result` or the member looks at something else by then. */
      done?: Pick<AlertContent, 'title' | 'message' | 'buttons'> & { protocolo?: string | number | null };
      /**
       * The screen that shows it. One outside the sender's stacks is opened by a function, and only from the sender.
       */
      result?: Result | (() => void);
    });

export const toFailure = (response: ResponseApi, message = response.message) => ({
  failed: { title: 'Atenção', message: message || mensagensPadrao.mensagemErroApi },
  response,
});

function openOrDrop(sender: string, result: Result | (() => void)) {
  const isSeen = isInFront(sender);
  if (typeof result !== 'function') openResult(sender, result);
  else if (isSeen) result();
  return isSeen;
}

/** For a member who starts a flow again while its last sending still runs. */
export function askToWait() {
  show({ title: 'Atenção', message: 'Seu pedido anterior ainda está sendo enviado. Tente de novo em instantes.' });
  return false;
}

const asIds = (changes: Changes['changes'] = []) => [changes].flat();

function whereToLook({ changes, inDoubt = 'Seu pedido pode ter sido registrado' }: Failure) {
  const [place] = asIds(changes).flatMap((id) => findShownName(id) ?? []);
  return place && `${inDoubt}: confira em ${place} antes de enviar de novo.`;
}

function renew({ changes, outdated }: Changes) {
  for (const id of asIds(changes)) markStale(id);
  if (outdated) closeOnceLeft(outdated);
}

let lastTold = 0;
const tell = (content: AlertContent, showNow: typeof show) => showInTurn({ ...content, sending: ++lastTold }, showNow);

function tellFailure(failure: Failure, showNow: typeof show) {
  const { failed, response, whenLost = whereToLook(failure) } = failure;
  if (response?.delivery !== 'lost') return tell(failed, showNow);
  renew(failure);
  const message = ['Não recebemos a resposta.', whenLost].filter(Boolean).join(' ');
  tell({ ...failed, message }, showNow);
}

/** Tells how the sending of a screen went, and leads on from that screen without moving any other. */
export function tellOutcome(sender: string, outcome: Outcome, showNow = show) {
  if ('failed' in outcome) {
    if (outcome.closes) closePlace(sender, outcome.closes);
    return tellFailure(outcome, showNow);
  }
  const { done, result } = outcome;
  const isSeen = result && openOrDrop(sender, result);
  renew(outcome);
  if (!done || isSeen) return;
  const protocol = done.protocolo ? `Protocolo: ${done.protocolo}` : '';
  const message = [done.message, protocol].filter(Boolean).join('\n\n');
  tell({ title: done.title, message, buttons: done.buttons }, showNow);
}
