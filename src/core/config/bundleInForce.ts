import { build } from '../../platform/build';
import { getBundleConfiguracao, hasValidBundleConfiguracao } from '../bundle/slice';
import { getBundleSandbox } from '../sandbox/slice';
import { store } from '../store';
import { isSandbox } from './environment';

/** The operator bundle that every server call names: the chosen one in the sandbox, else the fetched one. */
export const getBundleId = () =>
  isSandbox() ? getBundleSandbox(store.getState()) : getBundleConfiguracao(store.getState());

export const isBundleCalvoria = () => getBundleId() === build.settings.calvoriaBundle;

/** Whether the operator is known, so that its configuration can be fetched. */
export const isAbleToGetConfig = () => hasValidBundleConfiguracao(getBundleId());
