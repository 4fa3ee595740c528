import { forms } from '../../../../services/data/formIds';
import { expenseDocuments, savedExpenses } from '../../../../services/features/forms/data/expenses';
import { useSampleOperator } from '../sampleOperator';

/** The expenses form of the chosen operator, and the records that were sent with it. */
export function useExpenses() {
  const operator = useSampleOperator().operator?.key === 'brisalva' ? 'brisalva' : 'zelumar';
  const idForm = forms[operator].expense;
  return { idForm, saved: savedExpenses.filter(({ form }) => form === idForm), docs: expenseDocuments(operator) };
}
