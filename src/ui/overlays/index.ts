export { Alert } from './Alert';
export { GlobalLoadingOpacity } from './GlobalLoadingOpacity';
export { SimpleListActionModal } from './SimpleListActionModal';
export { showToast, Toast } from './Toast';
export { useLoadingOpacity } from './useLoadingOpacity';
export { useSimpleListModal } from './useSimpleListModal';
