import type { Configuration } from '../../server/configuration.ts';
import { buckets } from './buckets.ts';

export const configuration: Configuration = {
  zelumar: {
    aplicacao: {
      aws: buckets.zelumar,
      mobile: { utilizaLogsErrorUpload: true },
      declaracaoDestaqueDocumentos: {
        exibeDeclaracaoDestaque: true,
        tituloDeclaracaoDestaque: 'Como a Zelumar Saúde usa a câmera e os seus arquivos',
        TituloDeclaracaoImagem: 'Imagens da galeria',
        textoDeclaracaoImagem:
          'Recebemos somente as imagens que você escolher, como recibos e pedidos médicos, para analisar a sua solicitação.',
        tituloDeclaracaoArquivos: 'Arquivos do aparelho',
        textoDeclaracaoArquivos:
          'Laudos, notas fiscais e outros documentos ficam guardados com a solicitação e são vistos apenas pela equipe que cuida dela.',
        tituloDeclaracaoFotos: 'Fotos da câmera',
        textoDeclaracaoFotos: 'A câmera só é ligada quando você pede. Você confere cada foto antes de ela ser enviada.',
        textoObservacaoDeclaracaoDestaque: 'Você pode retirar essas permissões quando quiser, nos ajustes do aparelho.',
      },
    },
  },
  brisalva: { aplicacao: { aws: buckets.brisalva } },
};
