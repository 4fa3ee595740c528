export type ProfileRoutes = {
  MeuPerfil: undefined;
  TrocarSenha: undefined;
  SobreApp: undefined;
  Seguranca: { titulo: string };
  MeusProtocolos: undefined;
  PINSS: undefined;
};
