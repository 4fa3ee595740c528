export { Alert } from './Alert';
export { copyToClipboard } from './copyToClipboard';
export { GlobalLoadingOpacity } from './GlobalLoadingOpacity';
export { SimpleListActionModal } from './SimpleListActionModal';
export { showToast, Toast } from './Toast';
export { useLoadingOpacity } from './useLoadingOpacity';
export { useSimpleListModal } from './useSimpleListModal';
export { useVeil } from './useVeil';
