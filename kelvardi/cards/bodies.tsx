/*
 * Draws a file's card in four states: being prepared, being sent, sent and failed. Each exported
 * component puts a `FileRow` on top, filled to suit its state, and adds below it what that state
 * needs, such as a progress bar or the reason for a failure. The record comes in as a prop and is
 * only read. The one state kept here belongs to the thumbnail, which `Success` shows for pictures
 * and which has to load first.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, type ImageStyle, StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../src/platform/images';
import { useSettled } from '../../src/platform/touch/settled';
import { getTypeDoc } from '../helpers';
import placeholder from '../src/assets/images/img_help_upload.png';
import { statusDoc, statusMessages } from '../status';
import type { DocRecord } from '../types';
import { colors, IconAlert, IconOK, Text, Touch } from '../ui';
import { FileRow, FileState } from './FileRow';
import { ProgressBar } from './ProgressBar';

/**
 * The spinner's style spreads this too, so it takes the same room in the row as the icons.
 */
const markSize = { width: 14, height: 14 };

export function Process({ image }: { image: DocRecord }) {
  const spinner = <ActivityIndicator color={colors.cinzaText} aria-hidden style={styles.spinner} />;
  const state = <FileState mark={spinner} text={statusMessages[statusDoc.processFile]} color={colors.cinzaText} />;
  return <FileRow image={image} state={state} control="remove" />;
}

export function Progress({ image, primaryColor }: { image: DocRecord; primaryColor: string }) {
  // `progress` is a fraction: 0.756 gives 75.6 and is cut to 75%, and cutting instead of rounding
  // keeps 0.999 at 99%. The first report of a transfer has no earlier one to measure against, so
  // `time` is undefined then and its text is left out.
  const { progress = 0, time } = image;
  return (
    <>
      <FileRow image={image} control="stop" />
      <View style={styles.below}>
        <ProgressBar progress={progress} color={primaryColor} />
        <View style={styles.figures}>
          <Text style={styles.figure}>{`${Math.trunc(progress * 100)}%`}</Text>
          {time !== undefined && <Text style={styles.figure}>{`${time}s restantes`}</Text>}
        </View>
      </View>
    </>
  );
}

/** The thumbnail of a sent picture. One that fails is not tried again. */
function SignedImage({ image: { signedURL }, style }: { image: DocRecord; style: ImageStyle }) {
  // True from the first render, so the spinner lies over the picture until `onLoadEnd`.
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  // A record without an address, for instance after a failed signing, gets the placeholder at once
  // and loads nothing.
  if (hasFailed || !signedURL) return <Image source={placeholder} style={style} aria-hidden />;
  return (
    <View aria-hidden>
      <RemoteImage
        uri={signedURL}
        style={style}
        onLoadEnd={() => setIsLoading(false)}
        onError={() => setHasFailed(true)}
      />
      {isLoading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </View>
  );
}

export const Success = ({ image, showRemove, onOpen }: { image: DocRecord; showRemove: boolean; onOpen(): void }) => (
  <FileRow
    image={image}
    thumbnail={getTypeDoc(image) === 'image' && <SignedImage image={image} style={styles.thumbnail} />}
    state={
      <FileState mark={<IconOK fill={colors.textSuccess} {...markSize} />} text="Enviado" color={colors.textSuccess} />
    }
    control={showRemove ? 'remove' : undefined}
    onOpen={onOpen}
  />
);

interface FailureProps {
  image: DocRecord;
  primaryColor: string;
  showAlert: boolean;
  /**
   * Drawn only along with the alert: if `showAlert` is false it doesn't appear, even when given.
   */
  button?: { label: string; onPress(): void };
}

export function Failure({ image, primaryColor, showAlert, button }: FailureProps) {
  const whenSettled = useSettled();
  const mark = <IconAlert fill={colors.alert} {...markSize} />;
  // Without the alert this is `false`, so the row gets no state, and the message and button below
  // are left out too.
  const state = showAlert && <FileState mark={mark} text="Não enviado" color={colors.alert} />;
  return (
    <>
      <FileRow image={image} state={state} control="remove" />
      {showAlert && (
        <View style={styles.below}>
          <Text role="alert" style={styles.message}>
            {statusMessages[image.status]}
          </Text>
          {button && (
            <Touch onPress={whenSettled(button.onPress)} style={[styles.button, { borderColor: primaryColor }]}>
              <Text style={[styles.label, { color: primaryColor }]}>{button.label}</Text>
            </Touch>
          )}
        </View>
      )}
    </>
  );
}

/**
 * `scale` shrinks only the drawing of the spinner; its layout box stays 14 by 14.
 */
const styles = StyleSheet.create({
  spinner: { ...markSize, transform: [{ scale: 0.7 }] },
  thumbnail: { width: 40, height: 40, borderRadius: 3 },
  below: { gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
  figure: { fontSize: 12, color: colors.cinzaText },
  message: {
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.alert,
    backgroundColor: colors.alertBackground,
    fontSize: 13,
    fontWeight: '600',
    color: colors.alert,
  },
  button: { minHeight: 44, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 8 },
  label: { fontSize: 14, fontWeight: '600' },
});
