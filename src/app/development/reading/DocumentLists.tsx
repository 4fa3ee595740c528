import { ScrollView, StyleSheet, View } from 'react-native';
import { DocsViewer } from '../../../../kelvardi';
import { isEqual } from '../../../core/helpers/keepEqual';
import { useSelector } from '../../../core/store';
import { getFormDefaults } from '../../../forms/defaults';
import { Sans } from '../../../ui/text';
import { servicesAddress } from '../kit/samples';
import { useExpenses } from './useExpenses';

function useList() {
  const { auth, enviroment, primaryColor } = useSelector(getFormDefaults, isEqual);
  const docs = useExpenses().docs.map((doc) => ({ ...doc, url: doc.url && `${servicesAddress}/${doc.url}` }));
  return { docs, authConfig: auth, enviroment, primaryColor };
}

export function DocumentLists() {
  const list = useList();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Sans font="SemiBold">Com os endereços que trazem</Sans>
      <DocsViewer {...list} />
      <Sans font="SemiBold">Privados, assinados ao abrir</Sans>
      <DocsViewer {...list} allowsSign docs={list.docs.map(({ url: _public, ...doc }) => doc)} />
    </ScrollView>
  );
}

export function ManyDocuments() {
  const list = useList();
  const docs = Array.from({ length: 50 }, (_, index) => {
    const doc = list.docs[index % list.docs.length];
    return { ...doc, name: `${index + 1} ${doc.name}` };
  });
  return (
    <View style={[styles.page, styles.fill]}>
      <DocsViewer {...list} docs={docs} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: 15, gap: 15 }, fill: { flex: 1 } });
