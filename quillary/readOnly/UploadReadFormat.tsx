/*
 * Shows an upload field as a count that opens a full list in a modal. `UploadReadFormat` takes the
 * documents out of the answer once and owns the open state. `Header` gets the callback that closes
 * the modal, and `ListView` hands the same documents to `DocsViewer`, so the count and the list
 * agree.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DocsViewer, type UploadedDoc } from '../../kelvardi';
import { Modal } from '../../src/platform/modal';
import { isIOS } from '../helpers/device';
import { IconArrowBack, IconArrowRight, Sans, useColors } from '../ui';
import { Block } from './Block';
import type { ReadFormatProps } from './types';

/**
 * Tells a document from a text, a number or null. The properties inside the object are not
 * checked, so code that reads them can't rely on this guard for their presence.
 */
const isDoc = (entry: unknown): entry is UploadedDoc => typeof entry === 'object' && entry !== null;

/** How many documents were sent; a touch opens their list. */
export function UploadReadFormat(props: ReadFormatProps) {
  const { label, data } = props.component;
  const { primary, text } = useColors(props.idForm);
  const [isOpen, setIsOpen] = useState(false);
  // An answer that isn't a list counts as no documents, which also disables the button. For
  // example, `[null, 'a.pdf', {}]` leaves one entry, and '' leaves none and reads "0 arquivo
  // enviado".
  const docs = Array.isArray(data?.currentValue) ? data.currentValue.filter(isDoc) : [];
  // Shared by the arrow in the header and by `onRequestClose`, which Android's back button
  // triggers.
  const close = () => setIsOpen(false);
  return (
    <Block label={label}>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={docs.length === 0}
        hitSlop={10}
        onPress={() => setIsOpen(true)}
        style={styles.row}
      >
        <Sans style={[styles.count, { color: text.title }]}>
          {`${docs.length} ${docs.length > 1 ? 'arquivos enviados' : 'arquivo enviado'}`}
        </Sans>
        <IconArrowRight fill={primary} />
      </TouchableOpacity>
      <Modal visible={isOpen} animationType="fade" onRequestClose={close} aria-label={label || 'Arquivos enviados'}>
        <SafeAreaView style={styles.fill}>
          <Header {...props} onClose={close} />
          <ListView {...props} docs={docs} />
        </SafeAreaView>
      </Modal>
    </Block>
  );
}

/**
 * The empty view after the title is as wide as the back button before it, 56, so the title is
 * centred on the screen and not just in the space left over.
 */
function Header({ component, idForm, onClose }: ReadFormatProps & { onClose(): void }) {
  const { dark, light, line, primary } = useColors(idForm);
  return (
    <View style={[styles.header, { backgroundColor: light, borderBottomColor: line }]}>
      <TouchableOpacity accessibilityRole="button" aria-label="Voltar" onPress={onClose} style={styles.side}>
        <IconArrowBack width={28} height={28} fill={primary} />
      </TouchableOpacity>
      <Sans
        font="SemiBold"
        accessibilityRole="header"
        numberOfLines={1}
        allowFontScaling={false}
        style={[styles.title, { color: dark }]}
      >
        {component.label}
      </Sans>
      <View style={styles.side} />
    </View>
  );
}

/**
 * `enviroment` may be null in the form's params, and `??` turns that into undefined before it
 * reaches the viewer.
 */
function ListView({ docs, idForm, auth, enviroment, docsViewerConfig }: ReadFormatProps & { docs: UploadedDoc[] }) {
  const { light, primary, text } = useColors(idForm);
  return (
    <View style={[styles.panel, { backgroundColor: light }]}>
      <Sans style={[styles.subtitle, { color: text.help }]}>Arquivos enviados</Sans>
      <DocsViewer
        docs={docs}
        primaryColor={primary}
        allowsSign={docsViewerConfig?.allowsSign}
        enviroment={enviroment ?? undefined}
        authConfig={auth}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  count: { flex: 1, fontSize: 14 },
  fill: { flex: 1 },
  header: {
    height: isIOS ? 44 : 56,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  side: { width: 56, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 17, textAlign: 'center' },
  panel: { flex: 1, gap: 15, padding: 15 },
  subtitle: { fontSize: 16 },
});
