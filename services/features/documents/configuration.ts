import type { Configuration } from '../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    aplicacao: { mobile: { utilizaLogsErrorUpload: true } },
  },
};
