import { forms } from '../services/data/formIds.ts';
import { documentsField } from '../services/features/forms/data/attachments.ts';
import type { Field } from '../services/features/forms/data/definition.ts';
import { allForms } from '../services/features/forms/data/index.ts';

const logins: string[] = [forms.zelumar.login, forms.brisalva.login];

/**
 * Adds the field "Documentos" to both operators' login forms while `play` runs. A release build has no form that is
 * reached sooner.
 */
export async function withFileField(play: () => Promise<void>, validate?: Field['validate']): Promise<void> {
  const changed = allForms.filter(({ id }) => logins.includes(id));
  for (const { components } of changed) components.push({ ...documentsField, validate });
  try {
    await play();
  } finally {
    for (const { components } of changed) components.pop();
  }
}
