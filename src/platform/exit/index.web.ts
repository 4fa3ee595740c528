import { restart } from '../browser/life';
import type { Exit } from './types';

const close = () => restart({ isClosed: true });

export const exit: Exit = { exitApp: close, forceCloseApp: close };
