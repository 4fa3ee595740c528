import { forms } from '../../../../services/data/formIds';
import { expenseDocuments, savedExpenses } from '../../../../services/features/forms/data/expenses';
import { useSampleOperator } from '../sampleOperator';

/** The chosen operator's form of expenses, and what was sent with it. */
export function useExpenses() {
  const operator = useSampleOperator().operator?.key === 'brisalva' ? 'brisalva' : 'zelumar';
  const idForm = forms[operator].expense;
  return { idForm, saved: savedExpenses.filter(({ form }) => form === idForm), docs: expenseDocuments(operator) };
}
