import { type FormBuilderParams, FormComunicador } from '../../quillary';
import { store } from '../core/store';
import { completeParams, getFormDefaults } from './defaults';

/**
 * Loads a form, checks it and gives or sends its answers, on behalf of a screen. The session is that of the moment
 * at which it is built. Failures are results with `status` false.
 */
export class Comunicador {
  readonly params: FormBuilderParams;
  private readonly connection: FormComunicador;

  constructor(params: FormBuilderParams) {
    this.params = completeParams(getFormDefaults(store.getState()), params);
    this.connection = new FormComunicador(this.params);
  }

  /** With `reuse`, a form that is loaded already stays as it is. */
  carregarFormulario = (reuse = false) => this.connection.carregarForm(reuse);

  /** Puts the loaded form at its first values, whatever another screen has left in it. */
  restartForm = () => this.connection.restartForm();

  /** Whether something has been entered since the form was filled. */
  isChanged = () => this.connection.isChanged();

  /** `data` holds the answers by field key; failing fields show their messages by themselves. */
  validar = () => this.connection.submitForm();

  /** Sends valid answers to the form service and empties the form once they are accepted. */
  salvar = () => this.connection.saveForm();

  /** The fields that take data of the member, as the form-data driver wants them. */
  getKeyCustomFields = () => this.connection.getKeyCustomFields();

  /** For a screen that sends the answers by its own route: empties the form once they were accepted. */
  clearForm = () => this.connection.clearForm();
}
