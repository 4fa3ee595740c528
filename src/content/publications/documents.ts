import { asList } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { Area, Publicacao } from './types';

/** Each area is a section with a single row, which holds all its publications. */
export const handleDocuments = (areas: Talvez<Area[]>) =>
  asList(areas).map(({ titulo, manuais_revistas }) => {
    const dataItem = asList(manuais_revistas);
    return { title: titulo ?? '', size: dataItem.length, data: [{ dataItem }] };
  });

export const toDocument = (publicacao: Publicacao, category: Talvez<string>) => ({
  id: publicacao.id_area_manuais,
  title: publicacao.descricao,
  category,
  createdAt: publicacao.data_inicial,
  size: publicacao.arquivo_tamanho,
  fileURL: publicacao.arquivo_url,
  thumbnailURL: publicacao.capa_url,
});

export type PublicationDocument = ReturnType<typeof toDocument>;

export const withCount = (title: string, size: number) => `${title} (${size})`.trimStart();
