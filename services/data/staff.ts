/** The operators' staff, who preview their applications in the sandbox. */
export const staff = [
  {
    about: 'both operators',
    operadora: '4101',
    login: 'joana@zelumar.example',
    senha: 'sand12345',
    operators: ['zelumar', 'brisalva'],
  },
  {
    about: 'one operator',
    operadora: '4202',
    login: 'tadeu@brisalva.example',
    senha: 'sand12345',
    operators: ['brisalva'],
  },
  {
    about: 'no application',
    operadora: '4202',
    login: 'novata@brisalva.example',
    senha: 'sand12345',
    operators: [],
  },
];
