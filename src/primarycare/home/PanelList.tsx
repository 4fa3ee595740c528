import { type ReactElement, type ReactNode, useState } from 'react';
import { useRefresh } from '../../ui/hooks';
import { FlatListBase, FooterList } from '../../ui/lists';
import { type PanelContent, ShowPanel } from './panel';

interface PanelListProps {
  header?: ReactElement;
  /** What a pull reloads beside the panel's own data. */
  onPull?: () => unknown;
  /** Shows the indicator for a reload that no pull started. */
  refreshing?: boolean;
  /** The panel. */
  children: ReactNode;
}

/** The list that shows a panel's rows. Another tab brings another panel but keeps the list, and so its position. */
export function PanelList({ header, onPull, refreshing = false, children }: PanelListProps) {
  const [{ rows, refresh }, show] = useState<PanelContent>({ rows: [] });
  const { refreshControl } = useRefresh(() => Promise.all([onPull?.(), refresh?.()]), refreshing);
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
