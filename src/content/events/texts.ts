// On the success screens, and in the alert for a member who looks at something else by then.

export const checkedIn = {
  title: 'Check in realizado com sucesso!',
  message: 'Obrigado por realizar o check in no evento.',
};

export const presenceConfirmed = {
  title: 'Presença confirmada!',
  message: 'Obrigado por confirmar a presença no evento.',
};
