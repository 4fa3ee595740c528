import { Modal } from 'react-native';
import type { UploadPageProps } from './types';

export const UploadPage = (_: UploadPageProps) => <Modal animationType="slide" aria-label="Anexos" />;
