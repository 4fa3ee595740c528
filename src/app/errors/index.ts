export { ErroBundleConfiguracao } from './ErroBundleConfiguracao';
export { ErroConfigurador } from './ErroConfigurador';
export { InternetError } from './InternetError';
