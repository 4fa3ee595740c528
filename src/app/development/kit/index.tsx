import { PageFolder } from '../PageFolder';
import { Toolbar } from '../Toolbar';
import { sections } from './sections';

/** Every component of the kit in every state. */
export const KitPage = () => (
  <Toolbar>
    <PageFolder title="Componentes" name="kit" pages={sections} />
  </Toolbar>
);
