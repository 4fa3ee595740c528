/** People of the operators, who preview their applications in the sandbox. */
export const staff = [
  {
    about: 'as duas operadoras',
    operadora: '4101',
    login: 'joana@zelumar.example',
    senha: 'sand12345',
    operators: ['zelumar', 'brisalva'],
  },
  {
    about: 'só a Brisalva',
    operadora: '4202',
    login: 'tadeu@brisalva.example',
    senha: 'sand12345',
    operators: ['brisalva'],
  },
  {
    about: 'nenhum aplicativo',
    operadora: '4202',
    login: 'novata@brisalva.example',
    senha: 'sand12345',
    operators: [],
  },
];
