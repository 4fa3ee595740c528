/*
 * Puts a question before the panel's destructive steps: the given step runs only from "Sim", so
 * "Não" or a dismissed dialog changes nothing.
 */
import { systemAlert } from '../../src/platform/systemAlert';
import { deleteAllFiles } from '../operations';
import { getData, isRunning } from '../store';

function confirm(consequence: string, onPress: () => void) {
  systemAlert(
    'Atenção',
    `Esse procedimento ira ${consequence}, deseja continuar ? `,
    [
      { text: 'Não', style: 'cancel' },
      { text: 'Sim', onPress },
    ],
    { cancelable: true },
  );
}

export const confirmDeleteAll = () => confirm('deletar todos os arquivos', deleteAllFiles);

/** Asks only while a file is on its way. */
export function confirmStopUpload(finish: () => void) {
  // With no upload running there is nothing to interrupt, so `finish` runs at once, without a
  // dialog.
  if (getData().docs.some(isRunning)) confirm('interromper os uploads em andamento', finish);
  else finish();
}
