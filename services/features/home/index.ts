import type { Feature } from '../../server/feature.ts';
import { configuration } from './configuration.ts';

export const homeFeature = (): Feature => ({ configuration });
