export { Alert } from './Alert';
export { copyToClipboard } from './copyToClipboard';
export { GlobalLoadingOpacity, useLoadingOpacity, useVeil } from './GlobalLoadingOpacity';
export { SimpleListActionModal, useSimpleListModal } from './SimpleListActionModal';
export { showToast, Toast } from './Toast';
