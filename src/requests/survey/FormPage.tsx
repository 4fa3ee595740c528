import type { ReactNode } from 'react';
import { LoadingOpacity, setErrorComponent } from '../../components';
import type { useFormulario } from '../../forms';
import { SurveyPage } from './SurveyPage';

/** The page of a step that shows its content once its form is loaded. */
export function FormPage({ form, children }: { form: ReturnType<typeof useFormulario>; children: ReactNode }) {
  if (form.failed) return <SurveyPage>{setErrorComponent({ ...form.failed, callback: form.load })}</SurveyPage>;
  return <SurveyPage>{form.loading ? <LoadingOpacity carregando /> : children}</SurveyPage>;
}
