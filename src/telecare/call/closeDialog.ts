import { showAlert } from '../../core/alert/slice';

/** The action that asks the member before a call is ended. */
export const closeDialog = (onConfirm: () => void) =>
  showAlert({
    title: 'Encerrar chamada',
    message: 'Deseja realmente encerrar a chamada?',
    buttons: [
      { text: 'Não', style: 'secundarioBorda' },
      { text: 'Sim', onPress: onConfirm },
    ],
  });
