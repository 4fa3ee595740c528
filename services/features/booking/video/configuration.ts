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

const zelumar = ofOperator('zelumar', zelumarTexts);

const telecare = {
  tituloTelaPermissaoTelecare: 'Câmera e microfone',
  textoTelaPermissaoTelecare: 'Para a consulta por vídeo, o profissional precisa ver e ouvir você.',
  textoBotaoPermissaoTelecare: 'Permitir câmera e microfone',
};

export const configuration: Configuration = {
  zelumar: { ...zelumar, aplicacao: { ...zelumar.aplicacao, telecare } },
  brisalva: ofOperator('brisalva', brisalvaTexts),
};
