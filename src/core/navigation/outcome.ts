import { type AlertContent, show, showInTurn } from '../alert';
import { markStale } from '../hooks/stale';
import { type Closing, closeOnceLeft, closePlace, isInFront, openResult, type Result } from './places';

/** How a sending went. */
export type Outcome =
  | {
      failed: AlertContent;
      /** What closes after the failure, where the screen can't send again. */
      closes?: Closing;
    }
  | {
      /** Names the outcome in an alert: to whoever looks at something else by then, or when there is no `result`. */
      done?: Pick<AlertContent, 'title' | 'message' | 'buttons'> & { protocolo?: string | number | null };
      /** The screen that shows it. One outside the sender's stacks is opened by a function, and only from the sender. */
      result?: Result | (() => void);
      /** The functionality whose data have changed: screens that show them load again. */
      changes?: string;
      /** Screens whose data have changed and can't load again, by their routes' names. */
      outdated?: string[];
    };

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

/** Tells how the sending of a screen went, and leads on from that screen without moving any other. */
export function tellOutcome(sender: string, outcome: Outcome, showNow = show) {
  if ('failed' in outcome) {
    if (outcome.closes) closePlace(sender, outcome.closes);
    return showInTurn(outcome.failed, showNow);
  }
  const { done, result, changes, outdated } = outcome;
  const isSeen = result && openOrDrop(sender, result);
  if (changes) markStale(changes);
  if (outdated) closeOnceLeft(outdated);
  if (!done || isSeen) return;
  const protocol = done.protocolo ? `Protocolo: ${done.protocolo}` : '';
  const message = [done.message, protocol].filter(Boolean).join('\n\n');
  showInTurn({ title: done.title, message, buttons: done.buttons }, showNow);
}
