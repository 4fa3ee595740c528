// Shown on the success screens, or in an alert if the member has gone to another screen meanwhile.

export const checkedIn = {
  title: 'Check in realizado com sucesso!',
  message: 'Obrigado por realizar o check in no evento.',
};

export const presenceConfirmed = {
  title: 'Presença confirmada!',
  message: 'Obrigado por confirmar a presença no evento.',
};
