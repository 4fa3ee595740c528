import { useEffect } from 'react';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useConfig, useFetchData } from '../../core/hooks';
import { useSelector } from '../../core/store';
import { ScreenFrame } from '../../ui/frame';
import { useScrolledHeader } from '../../ui/header';
import { SectionListBase } from '../../ui/lists';
import { handleDocuments } from './documents';
import { ListDocuments } from './ListDocuments';
import { EmptyList, ListHeader, SectionHeader, Skeleton } from './listParts';
import { getConfigManuaisRevistas, getErrorMessage, getErrorTitle, getSizeMaxItems } from './selectors';

const id = EnumFuncionalidade.ManuaisRevistas;

export function ListaDocumentos() {
  const config = useConfig(id, { fetchOnOpen: true, clearOnClose: true });
  const request = useFetchData({
    ...config.route('lista'),
    configurado: undefined,
    formatPayloadEntrada: handleDocuments,
  });
  const nome = useFuncionalidade(id).getInfoFuncionalidade()?.nome;
  const scrolled = useScrolledHeader(nome);
  const inForce = useSelector(getConfigManuaisRevistas);
  const maxSize = useSelector(getSizeMaxItems);
  const emptyTitle = useSelector(getErrorTitle);
  const emptyText = useSelector(getErrorMessage);

  // The list loads again with each configuration that arrives; what is shown stays until the answer.
  useEffect(() => {
    if (inForce?.idFuncionalidade) void request.refresh();
  }, [inForce, request.refresh]);

  return (
    <ScreenFrame config={config} request={request} scrolled={scrolled} skeleton={<Skeleton />}>
      {(sections) => (
        <SectionListBase
          {...scrolled.scrolling}
          sections={sections}
          stickySectionHeadersEnabled
          removeClippedSubviews
          pinchGestureEnabled={false}
          renderSectionHeader={({ section }) => <SectionHeader title={section.title} sectionSize={section.size} />}
          renderItem={({ item, section }) => (
            <ListDocuments documents={item.dataItem} maxSizeList={maxSize} title={section.title} />
          )}
          ListHeaderComponent={<ListHeader title={nome} />}
          ListEmptyComponent={<EmptyList title={emptyTitle} subTitle={emptyText} />}
        />
      )}
    </ScreenFrame>
  );
}
