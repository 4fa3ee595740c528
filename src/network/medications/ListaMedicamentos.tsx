import { StyleSheet } from 'react-native';
import { DinamicHeader, EmptyList, ScreenFrame } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import { FlatListBase } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { CardLine, CardTitle, TintedCard } from '../TintedCard';
import { useConfigMedicamento, useMedicamentos } from './api';
import type { MedicamentoRoutes } from './routes';
import { ListSkeleton } from './skeletons';
import type { Medicamento } from './types';

export function ListaMedicamentos({ navigation, route }: StackScreenProps<MedicamentoRoutes, 'ListaMedicamentos'>) {
  const styles = useStyles(getStyles);
  const config = useConfigMedicamento();
  const textos = config.textosFuncionalidade;
  const request = useMedicamentos(route.params);
  const title = request.data ? `Resultado da busca (${request.data.length})` : 'Resultado da busca';
  return (
    <ScreenFrame
      config={config}
      request={request}
      header={<DinamicHeader showLine title={title} />}
      skeleton={<ListSkeleton />}
    >
      {(medicamentos) => (
        <FlatListBase
          data={medicamentos}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <CardMedicamento
              item={item}
              onPress={() => navigation.navigate('DetalheMedicamento', { idMedicamento: item.idMedicamento })}
            />
          )}
          ListEmptyComponent={
            <EmptyList titulo={textos?.tituloVazioListaMedicamentos} mensagem={textos?.textoVazioListaMedicamentos} />
          }
        />
      )}
    </ScreenFrame>
  );
}

const CardMedicamento = ({ item, onPress }: { item: Medicamento; onPress: () => void }) => (
  <TintedCard onPress={onPress}>
    <CardTitle numberOfLines={2}>{item.nomeMedicamento}</CardTitle>
    <CardLine font="RegularItalic">{item.principioAtivo}</CardLine>
    <CardLine numberOfLines={2}>{item.descricao}</CardLine>
  </TintedCard>
);

const getStyles = () => StyleSheet.create({ list: { padding: 15 } });
