import { closeAlert, showAlert } from '../../core/alert/slice';
import { store } from '../../core/store';

const TITLE = 'Encerrar chamada';

/** The action that asks the member before a call is ended. */
export const closeDialog = (onConfirm: () => void) =>
  showAlert({
    title: TITLE,
    message: 'Deseja realmente encerrar a chamada?',
    buttons: [
      { text: 'Não', style: 'secundarioBorda' },
      { text: 'Sim', onPress: onConfirm },
    ],
  });

/** The call may end by itself while the member is being asked. */
export function withdrawCloseDialog() {
  if (store.getState().alert.title === TITLE) store.dispatch(closeAlert());
}
