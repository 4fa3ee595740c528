/*
 * Draws one row of the document list: thumbnail or file icon, name, size, extension and arrow. It
 * keeps no state and handles no press, which is left to the element around it. A thumbnail that
 * fails is reported through onFailure, so that the list can renew the address and pass it down
 * again.
 */
import { StyleSheet, View } from 'react-native';
import { useTextSize } from '../../src/platform/text/size';
import { convertByteToMb, getItemType } from '../helpers';
import type { UploadedDoc } from '../types';
import { applyAlpha, colors, IconArrowRight, Text } from '../ui';
import { IconFile } from '../viewer/IconFile';
import { Image } from '../viewer/Image';

interface ItemFileProps {
  item: UploadedDoc;
  /** Shows the file icon for pictures too, because their addresses can't be loaded before they are signed. */
  showExtension: boolean;
  primaryColor: string;
  /**
   * An empty text counts as missing too and gives the tint of the primary colour.
   */
  backgroundColor?: string;
  marginBottom: number;
  /** The thumbnail can't be loaded. */
  onFailure(): unknown;
}

export function ItemFile({ item, showExtension, primaryColor, marginBottom, ...props }: ItemFileProps) {
  const { type, extensao } = getItemType(item);
  // 48 951 bytes become 0.048951 and show as 0.05MB. A missing size counts as 0 and shows no text;
  // the comparison with 0 below matters, because React Native can't render a bare 0 outside a
  // Text.
  const megabytes = convertByteToMb(item.size ?? 0);
  return (
    <View style={[styles.row, { marginBottom, backgroundColor: props.backgroundColor || applyAlpha(primaryColor, 8) }]}>
      <View aria-hidden style={styles.picture}>
        {type === 'image' && !showExtension ? (
          <Image
            isThumb
            source={item.url}
            loadingColor={primaryColor}
            style={styles.picture}
            onFailure={props.onFailure}
          />
        ) : (
          <IconFile title={extensao} />
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={Math.ceil(useTextSize())} style={styles.name}>
          {item.name}
        </Text>
        <View style={styles.details}>
          {megabytes > 0 && <Text style={styles.detail}>{`${megabytes.toFixed(2)}MB`}</Text>}
          <Text style={styles.detail}>{extensao.toUpperCase()}</Text>
        </View>
      </View>
      <IconArrowRight fill={primaryColor} />
    </View>
  );
}

/**
 * The picture style serves both the frame and the image inside it, so a change of size reaches
 * both. The texts take the remaining width, which keeps the arrow at the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 12, borderRadius: 6 },
  picture: { width: 40, height: 40, borderRadius: 6 },
  texts: { flex: 1 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.dark },
  details: { flexDirection: 'row', gap: 20, marginTop: 4 },
  detail: { fontSize: 11, color: colors.text },
});
