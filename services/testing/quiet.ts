import { globalAgent } from 'node:http';
import { setTimeout as pause, setImmediate as turn } from 'node:timers/promises';

const isQuiet = () => [globalAgent.sockets, globalAgent.requests].every((calls) => Object.keys(calls).length === 0);

/** Waits until this process has no unanswered call, and until the answers have led to no further call. */
export async function untilQuiet() {
  for (let turns = 0; turns < 3; turns++) {
    await turn();
    for (; !isQuiet(); turns = 0) await pause(5);
  }
}
