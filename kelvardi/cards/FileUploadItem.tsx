import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { removeFile, retryFile, uploadFile } from '../operations';
import { type StatusDoc, statusDoc } from '../status';
import type { DocRecord } from '../types';
import { colors, Text } from '../ui';
import { Failure, Process, Progress, Success } from './bodies';

const MAX_ATTEMPTS = 3;

/**
 * Sends a file again by itself if the storage has refused or not confirmed it, `MAX_ATTEMPTS` times. `restart` begins the
 * count anew. Requests without an answer are repeated in `untilAnswered`.
 */
function useAttempts({ key, status, retrying }: DocRecord) {
  const [attempt, setAttempt] = useState(0);
  const isDue = status === statusDoc.uploadError && !retrying && attempt < MAX_ATTEMPTS;
  useEffect(() => {
    if (!isDue) return;
    setAttempt(attempt + 1);
    void retryFile({ key });
  }, [isDue, attempt, key]);
  return { attempt, isTrying: isDue || Boolean(retrying), restart: () => setAttempt(0) };
}

function buttonOf(image: DocRecord, restart: () => void) {
  const buttons: Partial<Record<StatusDoc, { label: string; onPress(): void }>> = {
    [statusDoc.uploadError]: { label: 'Tentar novamente', onPress: restart },
    [statusDoc.credentialError]: { label: 'Tentar novamente', onPress: () => uploadFile(image) },
    [statusDoc.fileNotFoundError]: { label: 'Remover arquivo', onPress: () => removeFile(image) },
  };
  return buttons[image.status];
}

interface FileUploadItemProps {
  image: DocRecord;
  primaryColor: string;
  allowDeleteFile: boolean;
  /** Only a sent file opens. */
  onOpen(): void;
}

/** The card of one file. */
export function FileUploadItem({ image, primaryColor, allowDeleteFile, onOpen }: FileUploadItemProps) {
  const { attempt, isTrying, restart } = useAttempts(image);

  function body() {
    if (image.status === statusDoc.processFile) return <Process image={image} />;
    if (image.status === statusDoc.inProgress) return <Progress image={image} primaryColor={primaryColor} />;
    if (image.status === statusDoc.success)
      return <Success image={image} showRemove={allowDeleteFile} onOpen={onOpen} />;
    return (
      <Failure image={image} primaryColor={primaryColor} showAlert={!isTrying} button={buttonOf(image, restart)} />
    );
  }

  return (
    <View style={styles.card}>
      {body()}
      {attempt > 0 && <Text style={styles.attempt}>{`Tentativa ${attempt} de ${MAX_ATTEMPTS}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.line,
    backgroundColor: colors.light,
    boxShadow: `0 1px 3px ${colors.shadow}`,
  },
  attempt: {
    paddingHorizontal: 12,
    paddingBottom: 10,
    fontSize: 12,
    fontWeight: 'bold',
    textAlign: 'right',
    color: colors.cinzaText,
  },
});
