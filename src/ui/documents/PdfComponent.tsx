import { type ComponentProps, type ReactNode, useMemo, useState } from 'react';
import { toDataAddress } from '../../platform/files';
import { PdfPages } from '../../platform/pdf';
import { ErrorComponent, type ErrorComponentProps } from '../feedback/ErrorComponent';
import { Strip } from '../feedback/Strip';

type PagesProps = ComponentProps<typeof PdfPages>;

interface PdfComponentProps extends Pick<PagesProps, 'record' | 'renewAddress' | 'copy' | 'scale' | 'horizontal'> {
  url?: string | null;
  /** The document's content, used if there is no address. */
  base64?: string | null;
  /** Called with the path of the local file when the document shows. */
  onFilePath?: (file: { filePath: string }) => void;
  /** Asks for the document anew after a failure. Without it the same address loads again. */
  refetch?: () => unknown;
  failure?: Pick<ErrorComponentProps, 'titulo' | 'mensagem'>;
  /** Shown instead of `failure`. */
  otherwise?: ReactNode;
}

const lost = { mensagem: 'Não foi possível carregar o documento.' };

/** The pages of a document. Says so if they are from an earlier time, because no answer came. */
export function PdfComponent(props: PdfComponentProps) {
  const { url, base64, onFilePath, refetch, failure = lost, otherwise, ...pages } = props;
  const uri = useMemo(() => url || (base64 ? toDataAddress('application/pdf', base64) : ''), [url, base64]);
  const [isOld, setOld] = useState(false);
  const [failed, setFailed] = useState<string>();
  const retry = () => {
    setFailed(undefined);
    refetch?.();
  };
  const onLoad: PagesProps['onLoad'] = (document) => {
    setOld(document.isOld);
    onFilePath?.({ filePath: document.filePath });
  };
  if (uri === failed) return otherwise ?? <ErrorComponent {...failure} callback={retry} />;
  return (
    <>
      <PdfPages {...pages} uri={uri} onLoad={onLoad} onError={() => setFailed(uri)} />
      {isOld && <Strip text="Não foi possível atualizar. Esta é a última versão salva." />}
    </>
  );
}
