import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorComponent } from '../components';
import { logInfo, reportCrash } from '../core/crash';

interface ErrorBoundaryState {
  hasError: boolean;
}

/** Shows the error view in place of everything below it that failed to draw, until the member tries again. */
export class ErrorBoundary extends Component<PropsWithChildren, ErrorBoundaryState> {
  override state = { hasError: false };

  resetError = () => this.setState({ hasError: false });

  override componentDidCatch(error: Error, info: ErrorInfo) {
    reportCrash(error);
    if (info.componentStack) logInfo(info.componentStack);
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <View style={StyleSheet.absoluteFill}>
        <ErrorComponent
          type="error"
          titulo="Erro Inesperado"
          mensagem="Algo deu errado. Por favor, tente novamente. Se o problema persistir, entre em contato com o suporte."
          callback={this.resetError}
        />
      </View>
    );
  }

  static getDerivedStateFromError(): ErrorBoundaryState {
    return { hasError: true };
  }
}
