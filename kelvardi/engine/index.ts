export { abortUploadS3 } from './abort';
export { deleteFileS3 } from './delete';
export { uploadFileS3 } from './upload';
