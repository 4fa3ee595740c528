import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sans } from '../../components';
import { useAnswer } from '../../platform/answer/useAnswer';
import { SvgFile } from '../../platform/vector';
import { SvgIcon, svgCacheManager } from '../../ui/icons';
import { getColors, useStyles } from '../../ui/theme';
import type { Acreditacao } from '../types';

export const SELO_SIZE = 24;
const size = { width: SELO_SIZE, height: SELO_SIZE };

/** When a picture last failed. The cache doesn't remember that, so each card would ask for it again. */
const failedAt = new Map<string, number>();
const RETRY_MS = 5 * 60_000;

/** The path of the picture's file, or an empty text if it can't be loaded. */
async function loadPicture(url: string) {
  if (!url || Date.now() - (failedAt.get(url) ?? 0) < RETRY_MS) return '';
  const { data } = await svgCacheManager.cacheSVGFromUrl(url);
  if (!data) failedAt.set(url, Date.now());
  return data;
}

/** The picture of an accreditation. A plain grey badge stands in for one that fails. */
export function Selo({ icone }: Pick<Acreditacao, 'icone'>) {
  const loaded = useAnswer(icone ?? '', loadPicture);
  const [unreadable, setUnreadable] = useState('');
  const path = loaded === unreadable ? '' : loaded;

  return (
    <View aria-hidden style={size}>
      {path === '' && <SvgIcon name="verified" {...size} fill={getColors().cinzaAA} />}
      {path ? <SvgFile {...size} uri={`file://${path}`} onError={() => setUnreadable(path)} /> : null}
    </View>
  );
}

/** A picture with what it means. */
export function Legenda({ icone, resumo }: Acreditacao) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.row}>
      <Selo icone={icone} />
      <Sans style={styles.text}>{resumo}</Sans>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    text: { flex: 1, fontSize: 13 },
  });
