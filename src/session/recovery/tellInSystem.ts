import { tellOutcome, toFailure } from '../../core/navigation/outcome';
import type { ResponseApi } from '../../core/types';
import { systemAlert } from '../../platform/systemAlert';

/** Some steps tell their failures in the phone's own dialog. */
export const tellInSystem = (response: ResponseApi, whenLost: string) =>
  tellOutcome('', { ...toFailure(response), whenLost }, ({ title = '', message }) => systemAlert(title, message));
