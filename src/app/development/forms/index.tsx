import { allForms } from '../../../../services/features/forms/data';
import { PageFolder } from '../PageFolder';
import { Toolbar } from '../Toolbar';
import { SampleForm } from './SampleForm';

const pages = allForms.map((form) => ({
  name: form.id,
  title: form.nome,
  load: () => () => <SampleForm form={form} />,
}));

/** The forms of the local services, to fill, correct and send. */
export const FormsPage = () => (
  <Toolbar>
    <PageFolder title="Formulários" name="formularios" pages={pages} />
  </Toolbar>
);
