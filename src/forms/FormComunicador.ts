import { FormComunicador as Comunicador, type FormBuilderParams } from '../../quillary';
import { store } from '../core/store';
import { completeParams, getFormDefaults } from './defaults';

/**
 * The form library's communicator for a screen: loads a form, checks it and returns or sends its answers. Uses the
 * session as it is when the communicator is created.
 */
export class FormComunicador extends Comunicador {
  constructor(params: FormBuilderParams) {
    super(completeParams(getFormDefaults(store.getState()), params));
  }

  /** With `reuse`, a form that is already loaded isn't loaded again. */
  carregarFormulario(reuse = false) {
    return this.carregarForm(reuse);
  }

  /**
   * `data` holds the answers by field key. Invalid fields show their errors by themselves. The status is false, too, if a
   * look-up has just changed what the member sees: they read that first, and press again.
   */
  validar() {
    return this.submitForm();
  }

  /** Sends valid answers to the form service and empties the form once they are accepted. */
  salvar() {
    return this.saveForm();
  }
}
