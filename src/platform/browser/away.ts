/** Whether a simulated page of the system, such as the settings, covers the application; and the listeners for that. */
export const away = { isAway: false, listeners: new Set<() => void>() };

function setAway(isAway: boolean) {
  away.isAway = isAway;
  for (const listener of [...away.listeners]) listener();
}

export async function whileAway(visit: () => Promise<void>) {
  setAway(true);
  await visit().finally(() => setAway(false));
}
