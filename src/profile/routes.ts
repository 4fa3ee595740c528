export type ProfileRoutes = {
  MeuPerfil: undefined;
  TrocarSenha: undefined;
  SobreApp: undefined;
  Seguranca: { titulo?: string } | undefined;
  MeusProtocolos: undefined;
  PINSS: undefined;
};
