import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { AuthConfig, UploadedDoc } from '../types';
import { DEFAULT_PRIMARY, Touch } from '../ui';
import { CarrouselDocs, type CarrouselDocsProps } from '../viewer/CarrouselDocs';
import { useRenewed } from '../viewer/useRenewed';
import { ItemFile } from './ItemFile';

interface DocsViewerProps extends Pick<CarrouselDocsProps, 'renewAddresses'> {
  docs: readonly UploadedDoc[];
  /** Six digits with their "#". */
  primaryColor?: string;
  /** By default a tint of the primary colour. */
  itemBackgroundColor?: string;
  /** The addresses are signed before they are shown, not only once one has failed. */
  allowsSign?: boolean;
  /** For signing. */
  enviroment?: string;
  /** For signing. Without it, addresses stay as they are given. */
  authConfig?: AuthConfig | null;
}

/**
 * A list of stored documents; a press on a row opens the viewer. Doesn't write to the store, which belongs to the
 * upload panel.
 */
export function DocsViewer({
  docs: given,
  allowsSign = false,
  enviroment = 'testing',
  authConfig,
  ...props
}: DocsViewerProps) {
  const [openIndex, setOpenIndex] = useState<number>();
  const primaryColor = props.primaryColor || DEFAULT_PRIMARY;
  const s3Bucket = given[0]?.bucket || authConfig?.aws?.s3Bucket;
  const signing = { auth: authConfig, awsS3Config: { s3Bucket }, enviroment };
  const { docs, renew } = useRenewed(given, signing);
  return (
    <>
      <ScrollView>
        {docs.map((item, index) => (
          <Touch
            // biome-ignore lint/suspicious/noArrayIndexKey: nothing else of a document is sure to be there, or unique
            key={index}
            aria-label={item.name ? undefined : 'Arquivo'}
            onPress={() => setOpenIndex(index)}
          >
            <ItemFile
              item={item}
              showExtension={allowsSign}
              primaryColor={primaryColor}
              backgroundColor={props.itemBackgroundColor}
              marginBottom={index === docs.length - 1 ? 0 : 10}
              onFailure={() => renew(index)}
            />
          </Touch>
        ))}
      </ScrollView>
      <CarrouselDocs
        docs={docs}
        allowSign={allowsSign}
        signing={signing}
        primaryColor={primaryColor}
        visible={openIndex !== undefined}
        openIndex={openIndex}
        closeModal={() => setOpenIndex(undefined)}
        renewAddresses={props.renewAddresses}
      />
    </>
  );
}
