import { StyleSheet, View } from 'react-native';
import { ContentBoundary } from '../../../ui/frame/ContentBoundary';
import { DynamicIcon } from '../../../ui/icons';
import { Sans } from '../../../ui/text';
import { type ColourState, getCorPrimariaAplicacao, useStyles } from '../../../ui/theme';
import { CardCarousel } from '../../frame/CardCarousel';
import { FadeIn } from './FadeIn';
import { ItemTarefa } from './ItemTarefa';
import { useGetTarefas } from './useGetTarefas';

export function Tarefas() {
  const styles = useStyles(getStyles);
  const { data } = useGetTarefas();
  if (data.length === 0) return null;
  return (
    <ContentBoundary renderError={() => null}>
      <View style={styles.band}>
        <FadeIn>
          <View style={styles.row}>
            <DynamicIcon name="Dash_report_error" width={20} height={20} fill={styles.icon.color} />
            <Sans font="SemiBold" accessibilityRole="header" style={styles.title}>
              {`Você possui ${data.length} ${data.length === 1 ? 'tarefa pendente' : 'tarefas pendentes'}`}
            </Sans>
          </View>
        </FadeIn>
        <FadeIn delay={300} from={25}>
          <CardCarousel items={data} renderCard={(tarefa) => <ItemTarefa tarefa={tarefa} />} />
        </FadeIn>
      </View>
    </ContentBoundary>
  );
}

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    band: { paddingHorizontal: 15, paddingBottom: 20 },
    row: { minHeight: 44, paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 8 },
    icon: { color: getCorPrimariaAplicacao(state) },
    title: { flex: 1, fontSize: 15 },
  });
