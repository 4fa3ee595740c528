import { type ComponentProps, useState } from 'react';
import { PdfPages } from '../../platform/pdf';
import { Strip } from '../feedback/Strip';

type PagesProps = ComponentProps<typeof PdfPages>;

/** After a failure `onError` is called. Without it the viewer shows the failure itself. */
interface PdfComponentProps extends Pick<PagesProps, 'record' | 'copy' | 'scale' | 'horizontal' | 'onError'> {
  url?: string | null;
  /** The document's content, used if there is no address. */
  base64?: string | null;
  /** Called with the path of the local file when the document shows. */
  onFilePath?: (file: { filePath: string }) => void;
}

const addressOf = ({ url, base64 }: PdfComponentProps) =>
  url || (base64 ? `data:application/pdf;base64,${base64}` : '');

/** The pages of a document. Says so if they are from an earlier time, because no answer came. */
export function PdfComponent({ url, base64, onFilePath, ...pages }: PdfComponentProps) {
  const [isOld, setOld] = useState(false);
  const onLoad: PagesProps['onLoad'] = (document) => {
    setOld(document.isOld);
    onFilePath?.({ filePath: document.filePath });
  };
  return (
    <>
      <PdfPages {...pages} uri={addressOf({ url, base64 })} onLoad={onLoad} />
      {isOld && <Strip text="Não foi possível atualizar. Esta é a última versão salva." />}
    </>
  );
}
