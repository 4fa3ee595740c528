import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ItemAction, SeparatorListItem } from '../../ui/lists';
import { HeaderList } from '../../ui/lists/HeaderList';
import { useStyles } from '../../ui/theme';
import { open, useAddress } from './useAddress';

export interface DevelopmentPage {
  /** Part of the address: #desenvolvimento/FOLDER/NAME */
  name: string;
  title: string;
  load: () => ComponentType;
}

interface PageFolderProps {
  title: string;
  pages: DevelopmentPage[];
  /** The folder's part of the address. Missing for the outermost folder. */
  name?: string;
}

/** Shows the page of the present address, or a list of all pages. */
export function PageFolder({ title, pages, name: folder }: PageFolderProps) {
  const styles = useStyles(getStyles);
  const asked = useAddress()[folder ? 1 : 0];
  const page = pages.find(({ name }) => name === asked);
  if (page) return <Page key={page.name} load={page.load} />;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <HeaderList nomeFuncionalidade={title} />
      {pages.map((entry) => (
        <View key={entry.name}>
          <SeparatorListItem />
          <ItemAction onPress={() => (folder ? open(folder, entry.name) : open(entry.name))}>{entry.title}</ItemAction>
        </View>
      ))}
    </ScrollView>
  );
}

function Page({ load }: Pick<DevelopmentPage, 'load'>) {
  const [Content] = useState(load);
  return <Content />;
}

const getStyles = () => StyleSheet.create({ content: { padding: 15 } });
