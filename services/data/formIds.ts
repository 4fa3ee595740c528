/** Forms that the access screens open. */
export const forms = {
  zelumar: {
    login: '5f4101000000000000000001',
    firstAccess: '5f4101000000000000000002',
    identification: '5f4101000000000000000003',
    newPassword: '5f4101000000000000000004',
    changePassword: '5f4101000000000000000005',
  },
  brisalva: {
    login: '5f4202000000000000000001',
    identification: '5f4202000000000000000003',
    newPassword: '5f4202000000000000000004',
  },
} as const;
