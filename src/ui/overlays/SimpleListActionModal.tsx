import { Modal, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { closeSimpleListActionModal, type ListModalRow } from '../../core/listModal/slice';
import { useDispatch, useSelector } from '../../core/store';
import { SvgIcon } from '../icons/SvgIcon';
import { FlatListBase } from '../lists/FlatListBase';
import { ListHeaderComponent } from '../lists/ListHeaderComponent';
import { Sans } from '../text';
import {
  applyAlpha,
  type ColourState,
  getColors,
  getCorPrimariaAplicacao,
  getHeightPercent,
  useStyles,
} from '../theme';
import { useLastVisible } from './useLastVisible';

/** A list of things to choose from, such as the phone numbers of a provider. */
export function SimpleListActionModal() {
  const styles = useStyles(getStyles);
  const dispatch = useDispatch();
  const modal = useSelector((state) => state.simpleListActionModal);
  const { title, list } = useLastVisible(modal);
  const close = () => void dispatch(closeSimpleListActionModal());
  return (
    <Modal
      transparent
      animationType="fade"
      hardwareAccelerated
      statusBarTranslucent
      visible={modal.visible}
      onRequestClose={close}
      aria-label={title}
    >
      {/* Not an element of its own to a screen reader, which would hide the rows in it. */}
      <Pressable accessible={false} style={styles.backdrop} onPress={close}>
        <View style={styles.card} accessibilityViewIsModal onAccessibilityEscape={close}>
          <FlatListBase
            data={list}
            keyExtractor={({ descricao, value }) => `${descricao}${value}`}
            renderItem={({ item }) => <CardItem item={item} />}
            ListHeaderComponent={<ListHeaderComponent title={title} />}
            ItemSeparatorComponent={Rule}
          />
        </View>
      </Pressable>
    </Modal>
  );
}

function CardItem({ item: { descricao, value, action } }: { item: ListModalRow }) {
  const styles = useStyles(getStyles);
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => action(value)}>
      <Sans style={styles.description}>{descricao}</Sans>
      <Sans style={styles.value}>{value}</Sans>
      <SvgIcon name="chevron_right" width={16} height={16} fill={styles.value.color} />
    </TouchableOpacity>
  );
}

function Rule() {
  const styles = useStyles(getStyles);
  return <View style={styles.rule} />;
}

const getStyles = (state: ColourState) => {
  const { branco, preto00 } = getColors();
  return StyleSheet.create({
    backdrop: { flex: 1, justifyContent: 'center', paddingHorizontal: 15, backgroundColor: applyAlpha(preto00, 60) },
    card: {
      maxHeight: getHeightPercent(80),
      paddingVertical: 10,
      borderRadius: 10,
      overflow: 'hidden',
      backgroundColor: branco,
    },
    row: { flexDirection: 'row', alignItems: 'center', padding: 15, backgroundColor: branco },
    description: { flex: 1, marginRight: 10 },
    value: { marginRight: 5, color: getCorPrimariaAplicacao(state) },
    rule: { height: 1, marginLeft: 15, backgroundColor: applyAlpha(preto00, 10) },
  });
};
