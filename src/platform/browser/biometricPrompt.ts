import { type FailureCause, PlatformError } from '../failure';
import { ask } from './dialog';

const outcomes: { option: string; cause?: FailureCause }[] = [
  { option: 'Reconhecer' },
  { option: 'Cancelar', cause: 'canceled' },
  { option: 'Errar vezes demais', cause: 'lockout' },
  { option: 'Sem biometria neste aparelho', cause: 'notEnrolled' },
];

/** Simulates the sensor's prompt. Whoever uses the browser chooses between success and the failures. */
export async function playBiometricPrompt(title: string): Promise<void> {
  const options = outcomes.map(({ option }) => option);
  const chosen = await ask({ title, message: 'Biometria do telefone', options, cancelIndex: 1 });
  const cause = outcomes[chosen]?.cause;
  if (cause) throw new PlatformError(cause);
}
