/*
 * Signs in as one member, asks for the models of the cards in her record and expects 901 and 902
 * in that order, then fetches one front background and one partner logo and expects PNG images.
 */
import { call } from '../../testing/call.ts';
import { runningServices } from '../../testing/running.ts';

const { services, zelumar } = runningServices();

test('every card that a member has comes with its model and pictures', async () => {
  const { beneficiarios = [] } = services.signIn('marina');
  const modelos = beneficiarios.map(({ cartao }) => cartao?.modeloCartao);
  const { body } = await zelumar('obterModelosCartaoVirtual', { modelos });
  expect(body.map(({ modelo }: { modelo: string }) => modelo)).toEqual(['901', '902']);
  const pictures = [
    body[0].cartaoVirtual.frente.background,
    beneficiarios[0].cartao?.cartaoRavinel?.urlLogoParceiroVerso,
  ];
  for (const picture of pictures) expect((await call(picture)).type).toBe('image/png');
});
