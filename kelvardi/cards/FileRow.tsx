import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LiveRegion } from '../../src/platform/liveRegion/LiveRegion';
import { says } from '../../src/platform/screenReader';
import { useSettled } from '../../src/platform/touch/settled';
import { abortUploadS3 } from '../engine';
import { sizeDoc } from '../helpers';
import { removeFile } from '../operations';
import type { DocRecord } from '../types';
import { colors, IconFile, IconRemove, IconStop, Text, Touch } from '../ui';

const controls = {
  remove: { label: 'Remover', Icon: IconRemove, press: removeFile },
  stop: { label: 'Interromper', Icon: IconStop, press: abortUploadS3 },
};

interface FileRowProps {
  image: DocRecord;
  /** In place of the file icon. */
  thumbnail?: ReactNode;
  /** Beside the size. */
  state?: ReactNode;
  control?: keyof typeof controls;
  onOpen?(): void;
}

/**
 * The first row of every card. Its button stands beside the part that opens the file; nested in it, screen readers
 * would miss the button.
 */
export function FileRow({ image, thumbnail, state, control, onOpen }: FileRowProps) {
  const name = image.fileName || image.key;
  const size = sizeDoc(image.fileSize);
  const Summary = onOpen ? Touch : View;
  return (
    <View style={styles.row}>
      <Summary style={styles.summary} {...(onOpen && { onPress: onOpen, disabled: image.removing })}>
        {thumbnail || <IconFile fill={colors.faint} width={40} height={40} />}
        <View style={styles.texts}>
          <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
            {name}
          </Text>
          <View style={styles.details}>
            {size !== '' && <Text style={styles.size}>{size}</Text>}
            {state}
          </View>
        </View>
      </Summary>
      {control && <Control {...controls[control]} image={image} name={name} />}
    </View>
  );
}

type ControlProps = (typeof controls)[keyof typeof controls] & { image: DocRecord; name: string };

function Control({ label, Icon, press, image, name }: ControlProps) {
  const whenSettled = useSettled();
  return (
    <Touch
      aria-label={`${label} ${name}`}
      {...says.busy(image.removing)}
      disabled={image.removing}
      onPress={whenSettled(() => press(image))}
      style={styles.control}
    >
      {image.removing ? <ActivityIndicator color={colors.cinzaText} aria-hidden /> : <Icon fill={colors.cinzaText} />}
    </Touch>
  );
}

/** The icon and text of a file's status. */
export const FileState = ({ mark, text, color }: { mark: ReactNode; text: string; color: string }) => (
  <LiveRegion says={[text]} style={styles.state}>
    {mark}
    <Text style={[styles.stateText, { color }]}>{text}</Text>
  </LiveRegion>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  summary: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 14, fontWeight: '600', color: colors.imageName },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  size: { fontSize: 12, color: colors.cinzaText },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stateText: { fontSize: 12, fontWeight: '600' },
  control: { width: 48, marginLeft: -12, alignItems: 'center', justifyContent: 'center' },
});
