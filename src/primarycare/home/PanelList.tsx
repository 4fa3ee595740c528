import { type ReactElement, type ReactNode, useState } from 'react';
import { useRefresh } from '../../ui/hooks';
import { FlatListBase, FooterList } from '../../ui/lists';
import { type PanelContent, ShowPanel } from './panel';

interface PanelListProps {
  header?: ReactElement;
  /** Called when the member pulls the list down, beside the panel's own reload. */
  onPull?: () => unknown;
  /** The panel. */
  children: ReactNode;
}

/** The list that shows a panel's rows. When the tab changes, the list stays mounted and so keeps its position. */
export function PanelList({ header, onPull, children }: PanelListProps) {
  const [{ rows, refresh }, show] = useState<PanelContent>({ rows: [] });
  const { refreshControl } = useRefresh(() => Promise.all([onPull?.(), refresh?.()]));
  return (
    <ShowPanel.Provider value={show}>
      <FlatListBase
        data={rows}
        keyExtractor={(row, index) => row.key ?? String(index)}
        renderItem={({ item }) => item}
        ListHeaderComponent={header}
        ListFooterComponent={<FooterList />}
        refreshControl={refreshControl}
      />
      {children}
    </ShowPanel.Provider>
  );
}
