import { StyleSheet } from 'react-native';
import { EmptyList } from '../../components';
import { useSelector } from '../../core/store';
import { useFixedHeadings } from '../../platform/text/size';
import { FlatListBase, FooterList, SectionListBase } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { CardPlano } from '../CardPlano';
import { formatPlanos } from '../plans';
import { SectionTitle } from '../SectionTitle';
import { getRegiaoBuscaRede } from '../state';
import type { PlanoOperadora } from '../types';
import { CardItem } from './CardItem';
import { ListHeader } from './ListHeader';
import { LocationComponent } from './LocationComponent';
import type { OptionsProps } from './types';

const byPosition = (_: unknown, position: number) => String(position);

export function RowList<Option>({ picker, context, options, onChoose }: OptionsProps<Option>) {
  const regiao = useSelector(getRegiaoBuscaRede);
  const fixedHeadings = useFixedHeadings();
  const heading = picker.besideLocation?.(context);
  return (
    <FlatListBase
      {...picker.rendering}
      data={options}
      keyExtractor={byPosition}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => (
        <CardItem label={picker.label(item)} held={picker.isHeld?.(item, regiao)} onPress={() => onChoose(item)} />
      )}
      ListHeaderComponent={
        <>
          {!fixedHeadings && Boolean(heading) && <LocationComponent />}
          <ListHeader texto={heading} />
        </>
      }
      ListEmptyComponent={<EmptyList {...picker.empty} />}
      ListFooterComponent={<FooterList />}
    />
  );
}

export function PlanList({ picker, context, options, onChoose }: OptionsProps<PlanoOperadora>) {
  const styles = useStyles(getStyles);
  const { beneficiarios, textos } = context;
  return (
    <SectionListBase
      stickySectionHeadersEnabled
      sections={formatPlanos(options, beneficiarios, textos.labelGrupoMeusPlanos, textos.labelGrupoOutrosPlanos)}
      keyExtractor={byPosition}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.cards}
      renderSectionHeader={({ section }) => <SectionTitle title={section.titulo} />}
      renderItem={({ item }) => <CardPlano item={item} onPress={() => onChoose(item)} />}
      ListEmptyComponent={<EmptyList {...picker.empty} />}
      ListFooterComponent={<FooterList />}
    />
  );
}

const getStyles = () => StyleSheet.create({ cards: { paddingHorizontal: 15 } });
