export { BaseShimmer } from './BaseShimmer';
export { EmptyList } from './EmptyList';
export { ErrorComponent, type ErrorComponentProps } from './ErrorComponent';
export { HeaderFuncionalidade } from './HeaderFuncionalidade';
export { imagensHelper } from './illustrations';
export { LoadingOpacity } from './LoadingOpacity';
export { LoadingScreen } from './LoadingScreen';
export { mensagensPadrao } from './messages';
export { setErrorComponent } from './setErrorComponent';
