/** Whether a played page of the system covers the application, and who listens for a change of that. */
export const away = { isAway: false, listeners: new Set<() => void>() };

function setAway(isAway: boolean) {
  away.isAway = isAway;
  for (const listener of [...away.listeners]) listener();
}

export async function whileAway(visit: () => Promise<void>) {
  setAway(true);
  await visit().finally(() => setAway(false));
}
