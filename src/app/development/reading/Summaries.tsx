import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormRenderizador, type FormValues, useFormulario } from '../../../forms';
import { Button } from '../../../ui/button';
import { LoadingScreen, setErrorComponent } from '../../../ui/feedback';
import { HeaderList } from '../../../ui/lists/HeaderList';
import { Card } from './Card';
import { useExpenses } from './useExpenses';

const summary = {
  readOnly: true,
  dataLocal: true,
  docsViewerConfig: { allowsSign: true },
  quantidadeComponents: { dataList: true },
};

/** A form, and below it the summaries of all records that were sent with it. */
export function Summaries() {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const params = { formCarregado: true, idForm: useExpenses().idForm };
  const { comunicador, loading, failed, load } = useFormulario(params);
  const [entries, setEntries] = useState<{ number: number; formData: FormValues }[]>([]);

  const add = async () => {
    const { status, data } = await comunicador.validar();
    if (status) setEntries([...entries, { number: entries.length, formData: data }]);
  };

  if (loading) return <LoadingScreen />;
  if (failed) return setErrorComponent({ ...failed, callback: load });
  return (
    <ScrollView ref={scrollRef} keyboardShouldPersistTaps="handled">
      <View style={styles.part}>
        <HeaderList nomeFuncionalidade="Resumos" />
      </View>
      <FormRenderizador params={{ ...params, scrollRef }} />
      <View style={styles.part}>
        <Button size="grande" onPress={add}>
          GUARDAR UM RESUMO
        </Button>
      </View>
      {entries.map(({ number, formData }) => (
        <Card key={number}>
          <FormRenderizador params={{ ...params, ...summary, formData }} />
        </Card>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ part: { padding: 15 } });
