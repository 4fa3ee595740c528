/*
 * Gives a mounted panel its turn at the package's single state and fills that state with its saved
 * files or the host's documents. A layout effect opens the panel when it comes to the front, and
 * unmounting ends its turn. The caller draws by `phase`, and asks `isOpen` before it uses a late
 * answer.
 */
import { useLayoutEffect, useState } from 'react';
import { useIsInFront } from '../../src/platform/modal';
import { systemAlertWhenFree } from '../../src/platform/systemAlert/whenFree';
import { signDocs } from '../client';
import { getStatusConnection, loadConfig, store } from '../store';
import type { UploadedDoc } from '../types';
import { endTurn, hasTurn, type Panel, takeTurn } from './turns';
import type { UploadPageProps } from './types';

const isDocument = (entry: unknown): entry is UploadedDoc => typeof entry === 'object' && entry !== null;

/**
 * Loads this panel's files into the package's state while it is in front. In the phase "opening" the state still
 * belongs to another panel.
 */
export function useOpening(props: UploadPageProps) {
  const { initialData, ...config } = props;
  const isInFront = useIsInFront();
  const [phase, setPhase] = useState<'opening' | 'signing' | 'ready'>('opening');
  const [panel] = useState<Panel>(() => ({ isReady: false, onLost: () => setPhase('opening') }));

  // `takeTurn` saves the files of a ready panel only. One covered while signing has nothing saved,
  // so it signs its documents again on return.
  function show(state: 'signing' | 'ready') {
    panel.isReady = state === 'ready';
    setPhase(state);
  }

  function open() {
    if (takeTurn(panel)) return show('ready');
    const given = Array.isArray(initialData) ? initialData.filter(isDocument) : [];
    getStatusConnection();
    store.dispatch(loadConfig(config));
    show(given.length > 0 ? 'signing' : 'ready');
    if (given.length === 0) return;

    signDocs(given).then(({ error, docs }) => {
      // A late answer must not overwrite the files of the panel now in front.
      if (!hasTurn(panel)) return;
      // The documents are loaded even after an error, so the host gets them back on closing.
      if (error) systemAlertWhenFree('Atenção', 'Não foi possível exibir os arquivos', [{ text: 'OK' }]);
      store.dispatch(loadConfig({ ...config, initialData: docs }));
      show('ready');
    });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a panel keeps the inputs that it was opened with
  useLayoutEffect(() => {
    if (isInFront && !hasTurn(panel)) open();
  }, [isInFront]);
  useLayoutEffect(() => () => endTurn(panel), [panel]);

  return { phase, isOpen: () => hasTurn(panel), end: () => endTurn(panel) };
}
