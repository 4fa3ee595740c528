import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import type { useConfig } from '../../core/hooks';
import type { ResponseApi, Talvez } from '../../core/types';
import { ErrorComponent } from '../feedback/ErrorComponent';
import { setErrorComponent } from '../feedback/setErrorComponent';
import type { ScrolledHeader } from '../header/useScrolledHeader';
import { ListComponentSkeleton } from '../lists/ListComponentSkeleton';
import { ContentBoundary } from './ContentBoundary';

type Failure = Partial<ResponseApi>;

type Config = Pick<
  ReturnType<typeof useConfig>,
  'configurado' | 'loadingConfigFuncionalidade' | 'errorConfig' | 'fetchConfig'
>;

/** What `useFetchData` gives, or the same from a screen that loads in another way. */
interface Request<Data> {
  data?: Talvez<Data>;
  loading: boolean;
  error: Talvez<Failure>;
  fetchData: () => unknown;
  missingRoute?: boolean;
}

export interface FrameProps<Data> {
  /** What `useConfig` gives. */
  config?: Config;
  request?: Request<Data>;
  /** What `useScrolledHeader` gives. It is reset when the content goes away. */
  scrolled?: ScrolledHeader;
  skeleton?: ReactNode;
  /** For a failed request whose view has texts of its own. */
  renderError?: (failure: Failure & { callback: () => void }) => ReactNode;
  /** A function gets the request's data; an answer without any is then an error. */
  children: ReactNode | ((data: NonNullable<Data>) => ReactNode);
}

const isOffline = (failure: Talvez<Failure>) => failure?.internetConnection === false;

/** The configuration's error, the skeleton, the request's error or the content, whichever holds first. */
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
    <ContentBoundary onRetry={request?.fetchData} renderError={(retry) => fail(<ErrorComponent callback={retry} />)}>
      <Content {...props} />
    </ContentBoundary>
  );
}

/** The title stands in the content, so without content the header shows it. */
function Failed({ scrolled, children }: PropsWithChildren<Pick<FrameProps<unknown>, 'scrolled'>>) {
  const { showTitle, reset } = scrolled ?? {};
  useEffect(() => {
    showTitle?.();
    return reset;
  }, [showTitle, reset]);
  return children;
}

/** Keeps any loading view below the header, whose way back stays free. */
const Waiting = ({ skeleton = <ListComponentSkeleton /> }: { skeleton?: ReactNode }) => (
  <View style={{ flexGrow: 1, flexShrink: 1, overflow: 'hidden' }}>{skeleton}</View>
);

/** Always with a retry, also after an answer 404, which for a list would mean that it is empty. */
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
      <ErrorComponent callback={request?.fetchData} />
    </Failed>
  );
}
