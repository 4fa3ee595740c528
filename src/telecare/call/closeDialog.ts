import { showAlert } from '../../core/alert/slice';
import { withdrawAlert } from '../../core/alert/waiting';

const question = { title: 'Encerrar chamada', message: 'Deseja realmente encerrar a chamada?' };

/** The action that asks the member before a call is ended. */
export const closeDialog = (onConfirm: () => void) =>
  showAlert({
    ...question,
    buttons: [
      { text: 'Não', style: 'secundarioBorda' },
      { text: 'Sim', onPress: onConfirm },
    ],
  });

/** For a call that has ended while the member was being asked. */
export const withdrawCloseDialog = () => withdrawAlert(question);
