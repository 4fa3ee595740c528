const advice = 'Caso não tenha encontrado o que busca, por favor entre em contato com o suporte.';

/** The texts of an empty view. `missing` completes "Não localizamos …". */
export const emptyTexts = (titulo: string, missing: string) => ({
  titulo,
  mensagem: `Não localizamos ${missing}. ${advice}`,
});
