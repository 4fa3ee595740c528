import type { StoragePermission } from './types';

/** The pickers of iOS hand over what was chosen without any permission. */
export const requestStoragePermission = async (): Promise<StoragePermission> => 'granted';
