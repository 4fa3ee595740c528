interface Banner {
  id: number;
  /** File of the picture. */
  imagem: string;
  /** 1 opens a functionality, 2 a web address; without it the banner only shows. */
  tipo_direcionamento?: 1 | 2;
  /** The web address, or the record to open in the functionality. */
  id_registro?: string;
  id_funcionalidade?: number | string;
}

export const banners: Record<string, Banner[]> = {
  zelumar: [
    { id: 7101, imagem: 'zelumar/banner-video.png', tipo_direcionamento: 1, id_funcionalidade: 60 },
    { id: 7102, imagem: 'zelumar/banner-farmacia.png', tipo_direcionamento: 1, id_funcionalidade: 5 },
    {
      id: 7103,
      imagem: 'zelumar/banner-vacina.png',
      tipo_direcionamento: 2,
      id_registro: 'https://zelumar.example/vacina',
    },
    { id: 7104, imagem: 'zelumar/banner-verao.png' },
    { id: 7105, imagem: 'zelumar/banner-orla.png', tipo_direcionamento: 1, id_funcionalidade: 0, id_registro: '103' },
    {
      id: 7106,
      imagem: 'zelumar/banner-gestante.png',
      tipo_direcionamento: 1,
      id_funcionalidade: 18,
      id_registro: '1822',
    },
  ],
  brisalva: [
    { id: 8201, imagem: 'brisalva/banner-rede.png', tipo_direcionamento: 1, id_funcionalidade: 4 },
    {
      id: 8202,
      imagem: 'brisalva/banner-caminhada.png',
      tipo_direcionamento: 2,
      id_registro: 'https://brisalva.example/clube-da-brisa',
    },
    {
      id: 8203,
      imagem: 'brisalva/banner-caderno.png',
      tipo_direcionamento: 1,
      id_funcionalidade: 18,
      id_registro: '1852',
    },
  ],
};
