import { Component, type ReactNode } from 'react';
import { reportCrash } from '../../core/crash';
import { ErrorComponent } from '../feedback/ErrorComponent';

interface ContentBoundaryProps {
  onRetry?: () => unknown;
  /** Replaces the general error view. */
  renderError?: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** Shows an error view if its content throws while it is drawn. The rest of the application still works. */
export class ContentBoundary extends Component<ContentBoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    reportCrash(error);
  }

  retry = () => {
    this.setState({ failed: false });
    this.props.onRetry?.();
  };

  override render() {
    const { children, renderError } = this.props;
    if (!this.state.failed) return children;
    return renderError ? renderError(this.retry) : <ErrorComponent callback={this.retry} />;
  }
}
