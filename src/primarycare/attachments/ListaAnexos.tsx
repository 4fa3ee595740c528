import { useMemo, useState } from 'react';
import { EmptyList, Frame } from '../../components';
import { BaseShimmer } from '../../ui/feedback';
import { Renewing } from '../../ui/feedback/Renewing';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { usePanel } from '../home/panel';
import { Anexo } from './Anexo';
import { Filtro } from './Filtro';
import { useAnexos } from './loaders';
import { orderAnexos } from './order';
import type { FiltroAnexos } from './types';

/** The home's attachments panel. */
export function ListaAnexos() {
  const [filtro, setFiltro] = useState<FiltroAnexos>();
  const idTipo = filtro?.tipo.id ?? undefined;
  const { data, loading, error, isRenewing, fetchData } = useAnexos(idTipo);
  const anexos = useMemo(() => orderAnexos(data, filtro?.data), [data, filtro?.data]);

  // After a retry the filter bar shows its defaults again, so the filter is removed too. If it had a type, its removal
  // already reloads the list.
  const retry = () => {
    setFiltro(undefined);
    return idTipo === undefined ? fetchData() : undefined;
  };

  const failure = (
    <Frame key="failure" request={{ loading, error, fetchData: retry }}>
      {null}
    </Frame>
  );
  const rows = [
    ...(loading ? [<Skeleton key="skeleton" />] : []),
    <Filtro key="filtro" onSelect={setFiltro} />,
    ...anexos.map((anexo) => <Anexo key={`anexo/${anexo.codigoDocumento}`} anexo={anexo} />),
    ...(anexos.length === 0 && !loading ? [<EmptyList key="empty" />] : []),
  ];
  usePanel(error ? { rows: [failure], refresh: retry } : { rows, refresh: fetchData });
  return <Renewing isRenewing={isRenewing} />;
}

const blocks = Array.from({ length: 15 }, (_, block) => block);

const Skeleton = () => (
  <SkeletonPage>
    {blocks.map((block) => (
      <BaseShimmer key={block} width="100%" height={100} borderRadius={10} marginTop={10} />
    ))}
  </SkeletonPage>
);
