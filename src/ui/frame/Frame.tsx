import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import type { useConfig } from '../../core/hooks';
import type { ResponseApi, Talvez } from '../../core/types';
import { ErrorComponent } from '../feedback/ErrorComponent';
import { Renewing } from '../feedback/Renewing';
import { setErrorComponent } from '../feedback/setErrorComponent';
import type { ScrolledHeader } from '../header/useScrolledHeader';
import { ListComponentSkeleton } from '../lists/ListComponentSkeleton';
import { ContentBoundary } from './ContentBoundary';

type Failure = Partial<ResponseApi>;

type Config = Pick<
  ReturnType<typeof useConfig>,
  'configurado' | 'loadingConfigFuncionalidade' | 'errorConfig' | 'fetchConfig'
>;

/** The result of `useFetchData`, or the same fields from a screen that loads its data itself. */
interface Request<Data> {
  data?: Talvez<Data>;
  loading: boolean;
  error: Talvez<Failure>;
  fetchData: () => unknown;
  /** Why there may be no data, in the server's words. */
  reason?: string;
  missingRoute?: boolean;
  isRenewing?: boolean;
}

export interface FrameProps<Data> {
  /** The result of `useConfig`. */
  config?: Config;
  request?: Request<Data>;
  /** The result of `useScrolledHeader`. It is reset when the content disappears. */
  scrolled?: ScrolledHeader;
  skeleton?: ReactNode;
  /** Draws the error view of a failed request, for screens with their own texts. */
  renderError?: (failure: Failure & { callback: () => void }) => ReactNode;
  /** A function is called with the request's data. If the data are missing, an error shows instead. */
  children: ReactNode | ((data: NonNullable<Data>) => ReactNode);
}

const isOffline = (failure: Talvez<Failure>) => failure?.internetConnection === false;

/** Shows the first that applies: the configuration's error, the skeleton, the request's error or the content. */
export function Frame<Data>(props: FrameProps<Data>) {
  const { config, request, scrolled, renderError = setErrorComponent } = props;
  const fail = (view: ReactNode) => <Failed scrolled={scrolled}>{view}</Failed>;

  if (config && (!config.configurado || request?.missingRoute)) {
    return config.loadingConfigFuncionalidade ? <Waiting {...props} /> : fail(<ConfigError {...config} />);
  }
  if (request?.missingRoute) return fail(<ErrorComponent callback={request.fetchData} />);
  if (request?.loading) return <Waiting {...props} />;
  if (request?.error) {
    const { error, fetchData } = request;
    const statusCode = isOffline(error) ? null : error.statusCode || 500;
    return fail(renderError({ ...error, statusCode, callback: () => void fetchData() }));
  }
  return (
    <Renewing isRenewing={request?.isRenewing}>
      <ContentBoundary onRetry={request?.fetchData} renderError={(retry) => fail(<ErrorComponent callback={retry} />)}>
        <Content {...props} />
      </ContentBoundary>
    </Renewing>
  );
}

/** Shows the title in the header, because the big title disappears together with the content. */
function Failed({ scrolled, children }: PropsWithChildren<Pick<FrameProps<unknown>, 'scrolled'>>) {
  const { showTitle, reset } = scrolled ?? {};
  useEffect(() => {
    showTitle?.();
    return reset;
  }, [showTitle, reset]);
  return children;
}

/** Keeps the loading view below the header, so that the back button can be used. */
const Waiting = ({ skeleton = <ListComponentSkeleton /> }: { skeleton?: ReactNode }) => (
  <View style={{ flexGrow: 1, flexShrink: 1, overflow: 'hidden' }}>{skeleton}</View>
);

/** Always has a retry, even after a 404. For a list, a 404 would mean that it is empty. */
function ConfigError({ errorConfig, fetchConfig }: Config) {
  if (isOffline(errorConfig)) return <ErrorComponent type="internet" callback={fetchConfig} />;
  return <ErrorComponent mensagem={errorConfig?.message} callback={fetchConfig} />;
}

function Content<Data>({ request, scrolled, children }: FrameProps<Data>) {
  const resetHeader = scrolled?.reset;
  useEffect(() => resetHeader, [resetHeader]);

  if (typeof children !== 'function') return children;
  const data = request?.data;
  if (data !== null && data !== undefined) return children(data);
  return (
    <Failed scrolled={scrolled}>
      <ErrorComponent
        type={request?.reason ? 'vazio' : 'error'}
        mensagem={request?.reason}
        callback={request?.fetchData}
      />
    </Failed>
  );
}
