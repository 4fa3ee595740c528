import { ask } from './dialog';

/** Simulates a permission of the phone. After a refusal the system asks again, as on Android. */
export function playedPermission(name: string, question: string) {
  const key = `permission:${name}`;
  const status = async () => {
    const answer = localStorage.getItem(key);
    return answer === 'granted' || answer === 'denied' ? answer : 'not-determined';
  };
  const request = async () => {
    if ((await status()) === 'granted') return 'granted';
    const chosen = await ask({ title: question, options: ['Permitir', 'Não permitir'], cancelIndex: 1 });
    localStorage.setItem(key, chosen === 0 ? 'granted' : 'denied');
    return status();
  };
  return { status, request };
}
