import { type AlertContent, show, showInTurn } from '../alert';
import { findShownName } from '../functionalities/names';
import { markStale } from '../hooks/stale';
import { reasonOf } from '../http/response';
import { mensagensPadrao } from '../messages';
import type { ResponseApi } from '../types';
import { type Closing, closeOnceLeft, closePlace, isInFront, openResult, type Result } from './places';

/** What a sending has changed, or may have changed if no answer came. */
interface Changes {
  /** The record that the sending was about, in one line. An alert about the outcome shows it too. */
  about?: string;
  /** Functionalities whose data have changed. Their screens load again. */
  changes?: string | string[];
}

interface Failure extends Changes {
  failed: AlertContent;
  /**
   * The server's response, if there was a request. If no answer came, a text about that replaces the message of
   * `failed`.
   */
  response: ResponseApi | undefined;
  /** If no answer came: what may have happened anyway. Replaces the standard text, which is about a request. */
  inDoubt?: string;
  /**
   * If no answer came: how the member can find out whether the sending arrived. By default the text names the first
   * functionality of `changes` that the operator shows them. Without `changes` the member can simply try again.
   */
  whenLost?: string;
  /** The screens that close after the failure, if the member can't send again from them. */
  closes?: Closing;
}

/** How a sending went. */
export type Outcome =
  | Failure
  | (Changes & {
      /**
       * An alert with the outcome. Shown if there is no `result`, or if the member has moved to another screen by then.
       */
      done?: Pick<AlertContent, 'title' | 'message' | 'buttons'> & { protocolo?: string | number | null };
      /**
       * The screen that shows the outcome. If it lies outside the stacks around the sending screen, give a function
       * that opens it; that is only called while the sending screen is in front.
       */
      result?: Result | (() => void);
      /** Route names of screens to which no way should lead back. They close. A failure closes none. */
      outdated?: string[];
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

/** Tells a member who starts a flow again that its last sending still runs. */
export function askToWait() {
  show({ title: 'Atenção', message: 'Seu pedido anterior ainda está sendo enviado. Tente de novo em instantes.' });
  return false;
}

const asIds = (changes: Changes['changes'] = []) => [changes].flat();

function whereToLook({ changes, inDoubt = 'Seu pedido pode ter sido registrado' }: Failure) {
  if (!changes) return undefined;
  const [place] = asIds(changes).flatMap((id) => findShownName(id) ?? []);
  return place ? `${inDoubt}: confira em ${place} antes de enviar de novo.` : `${inDoubt}.`;
}

/**
 * What a member reads if no answer came. With status 503 a server may say why, such as until when it is being renewed;
 * the texts of 502 and 504 are often a gateway's own.
 */
function describeSilence(failure: Failure, response: ResponseApi) {
  const { whenLost = whereToLook(failure) } = failure;
  const notice = response.statusCode === 503 && reasonOf(response);
  if (notice) return [notice, whenLost].filter(Boolean).join('\n\n');
  return `Não recebemos a resposta. ${whenLost ?? 'Tente de novo.'}`;
}

function renew({ changes }: Changes) {
  for (const id of asIds(changes)) markStale(id);
}

let lastTold = 0;
const tell = (content: AlertContent, showNow: typeof show) => showInTurn({ ...content, sending: ++lastTold }, showNow);

function tellFailure(failure: Failure, showNow: typeof show) {
  const { failed, response, about } = failure;
  // A refusal too tells that the data have changed: an hour is taken, an appointment is over.
  if (response?.delivery === 'answered' || response?.delivery === 'lost') renew(failure);
  if (response?.delivery !== 'lost') return tell({ ...failed, about }, showNow);
  tell({ ...failed, message: describeSilence(failure, response), about }, showNow);
}

/** Shows the outcome of a screen's sending. Opens and closes screens only at the sending screen's place. */
export function tellOutcome(sender: string, outcome: Outcome, showNow = show) {
  if ('failed' in outcome) {
    if (outcome.closes) closePlace(sender, outcome.closes);
    return tellFailure(outcome, showNow);
  }
  const { done, result, about, outdated } = outcome;
  const isSeen = result && openOrDrop(sender, result);
  renew(outcome);
  if (outdated) closeOnceLeft(outdated);
  if (!done || isSeen) return;
  const protocol = done.protocolo ? `Protocolo: ${done.protocolo}` : '';
  const message = [done.message, protocol].filter(Boolean).join('\n\n');
  tell({ title: done.title, message, about, buttons: done.buttons }, showNow);
}
