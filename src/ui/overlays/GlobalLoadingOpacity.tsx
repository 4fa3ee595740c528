import { LoadingOpacity } from '../feedback/LoadingOpacity';
import { useLoadingOpacity } from './useLoadingOpacity';

export function GlobalLoadingOpacity() {
  const { isLoading } = useLoadingOpacity();
  return <LoadingOpacity carregando={isLoading} />;
}
