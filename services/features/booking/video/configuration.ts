import { surveys } from '../../../data/formIds.ts';
import type { Configuration } from '../../../server/configuration.ts';
import { brisalvaTexts, zelumarTexts } from './texts.ts';

const ofOperator = (key: keyof typeof surveys, textos: typeof zelumarTexts) => ({
  aplicacao: {
    textos: {
      urlGooglePlay: `https://loja-android.example/${key}`,
      urlAppStore: `https://loja-iphone.example/${key}`,
    },
  },
  funcionalidades: { '53': { parametros: { idQuestionarioProntoAtendimento: surveys[key].screening, textos } } },
});

export const configuration: Configuration = {
  zelumar: ofOperator('zelumar', zelumarTexts),
  brisalva: ofOperator('brisalva', brisalvaTexts),
};
