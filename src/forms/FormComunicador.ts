import { FormComunicador as Comunicador, type FormBuilderParams } from '../../quillary';
import { store } from '../core/store';
import { completeParams, getFormDefaults } from './defaults';

/**
 * The form builder's communicator for a screen: loads a form, checks it and gives or sends its answers. It takes the
 * session of the moment at which it is built.
 */
export class FormComunicador extends Comunicador {
  constructor(params: FormBuilderParams) {
    super(completeParams(getFormDefaults(store.getState()), params));
  }

  /** With `reuse`, a form that is loaded already stays as it is. */
  carregarFormulario(reuse = false) {
    return this.carregarForm(reuse);
  }

  /** `data` holds the answers by field key; failing fields show their messages by themselves. */
  validar() {
    return this.submitForm();
  }

  /** Sends valid answers to the form service and empties the form once they are accepted. */
  salvar() {
    return this.saveForm();
  }
}
