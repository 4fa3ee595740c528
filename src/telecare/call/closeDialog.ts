import { showAlert } from '../../core/alert/slice';
import { withdrawAlert } from '../../core/alert/waiting';

const question = { title: 'Encerrar chamada', message: 'Deseja realmente encerrar a chamada?' };

/** Asks the member whether to end the call. */
export const closeDialog = (onConfirm: () => void) =>
  showAlert({
    ...question,
    buttons: [
      { text: 'Não', style: 'secundarioBorda' },
      { text: 'Sim', onPress: onConfirm },
    ],
  });

/** Removes the question if the call ends before the member has answered. */
export const withdrawCloseDialog = () => withdrawAlert(question);
