import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormRenderizador } from '../../../forms';
import { Button } from '../../../ui/button';
import { HeaderList } from '../../../ui/lists/HeaderList';
import { Card } from './Card';
import { useExpenses } from './useExpenses';

const shown = { formCarregado: true, readOnly: true, dataLocal: true, docsViewerConfig: { allowsSign: true } };

/** The records that were sent. Each shows only its first field until it is expanded. */
export function SavedForms() {
  const { idForm, saved } = useExpenses();
  const [expanded, setExpanded] = useState<string[]>([]);
  const toggle = (id: string) =>
    setExpanded(expanded.includes(id) ? expanded.filter((other) => other !== id) : [...expanded, id]);
  return (
    <ScrollView>
      <View style={styles.head}>
        <HeaderList nomeFuncionalidade="Respostas salvas" />
        <Button
          size="grande"
          variant="secundario"
          onPress={() => setExpanded(expanded.length > 0 ? [] : saved.map(({ id }) => id))}
        >
          {expanded.length > 0 ? 'RECOLHER TODOS' : 'EXPANDIR TODOS'}
        </Button>
      </View>
      {saved.map(({ id }) => (
        <Card key={id}>
          <FormRenderizador
            params={{ ...shown, idForm, idData: id, quantidadeComponents: { size: expanded.includes(id) ? null : 1 } }}
          />
          <Button size="grande" variant="link" onPress={() => toggle(id)}>
            {expanded.includes(id) ? 'Recolher' : 'Expandir'}
          </Button>
        </Card>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ head: { padding: 15, gap: 12 } });
