import type { Phone } from './phone.ts';

export const notificationsInvitation = 'E então, vamos ativar as notificações?';

/** Takes Marina, a member of the first sample operator, from the first start through the login form. */
async function sendLogin(phone: Phone): Promise<void> {
  await phone.start();
  await phone.see('Conhecer como visitante');
  await phone.tap('Entrar');
  await phone.type(/^Carteirinha/, '41010000187');
  await phone.type(/^Senha/, 'mar12345');
  await phone.tap(/./, 'checkbox');
  await phone.tap('Entrar');
}

async function decline(phone: Phone, invitation: string) {
  await phone.see(invitation);
  await phone.tap('Agora não');
}

/** A member without notifications is invited to them at each start. */
export async function arrive(phone: Phone): Promise<void> {
  await decline(phone, notificationsInvitation);
  await phone.see('Avisos');
}

/** From the first start to Marina's first screen. */
export async function signIn(phone: Phone): Promise<void> {
  await sendLogin(phone);
  await decline(phone, 'Entre mais rápido');
  await arrive(phone);
}

/** Opens a functionality by its title among the services. */
export async function openService(phone: Phone, title: string): Promise<void> {
  await phone.tap(/^Serviços/);
  await phone.tap(title);
}
