/** Forms by what they are for. Those of the last group show what the form builder can do. */
export const forms = {
  zelumar: {
    login: '5f4101000000000000000001',
    firstAccess: '5f4101000000000000000002',
    identification: '5f4101000000000000000003',
    newPassword: '5f4101000000000000000004',
    changePassword: '5f4101000000000000000005',
    expense: '5f4101000000000000000131',
    providerCorrection: '5f4101000000000000000441',
  },
  brisalva: {
    login: '5f4202000000000000000001',
    identification: '5f4202000000000000000003',
    newPassword: '5f4202000000000000000004',
    expense: '5f4202000000000000000131',
  },
  samples: {
    fields: '5f4101000000000000000101',
    masks: '5f4101000000000000000102',
    rules: '5f4101000000000000000103',
    refund: '5f4101000000000000000104',
    long: '5f4101000000000000000105',
    attachments: '5f4101000000000000000121',
  },
} as const;

/** Keys of the operators at the form service. */
export const clientKeys = { zelumar: 'zlmwqopvetr', brisalva: 'brslyvhkamd' } as const;

/** Answers to the form with every field, saved before the services started. */
export const savedAnswersId = '5f41aa000000000000000001';

/** Surveys by what they are for. */
export const surveys = {
  zelumar: {
    sample: '5f4101000000000000000901',
    screening: '5f4101000000000000000953',
    teleconsultation: '5f4101000000000000000961',
    urgentCare: '5f4101000000000000000962',
  },
  brisalva: { sample: '5f4202000000000000000901', screening: '5f4202000000000000000953' },
} as const;
