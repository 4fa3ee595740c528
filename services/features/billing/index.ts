import type { Feature } from '../../server/feature.ts';
import { configuration } from './configuration.ts';

export const billingFeature = (): Feature => ({ configuration });
