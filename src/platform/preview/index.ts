import { File } from 'expo-file-system';
import { toAddress } from '../files/paths';
import type { Preview } from './types';

export const preview: Preview = { open: (path) => new File(toAddress(path)).preview() };
