import type { Bucket } from './buckets.ts';

const docx = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document';

/** What both buckets hold from the start: a file of `files/`, or none for an empty document. */
export const samples = [
  { name: 'Laudo médico 10.03.2026.PDF', mimeType: 'application/pdf', file: 'zelumar/manual.pdf', size: 28779 },
  { name: 'Carteirinha.png', mimeType: 'image/png', file: 'zelumar/cartao.png', size: 6021 },
  { name: '../x.pdf', mimeType: 'application/pdf', file: 'zelumar/manual.pdf', size: 28779 },
  { name: 'Recibo Dr. Silva', mimeType: 'image/png', file: 'zelumar/banner-farmacia.png', size: 14646 },
  { name: 'Vazio.pdf', mimeType: 'application/pdf', file: undefined, size: 0 },
  { name: 'Relatório.docx', mimeType: docx, file: 'zelumar/relatorio.docx', size: 942 },
].map((sample, index) => ({ ...sample, nameKey: `amostra-${index + 1}.${sample.mimeType.split('/')[1]}` }));

export const objectName = ({ s3BucketPath = '' }: Bucket, nameKey: string) => s3BucketPath + nameKey;

/** The same as saved answers name them. The buckets are private, so they show only once they are signed. */
export const sampleDocuments = (bucket: Bucket) =>
  samples.map(({ name, nameKey, mimeType }) => ({ name, nameKey, mimeType, awsFileKey: objectName(bucket, nameKey) }));
