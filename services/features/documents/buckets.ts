/** Each operator's object storage, as its configuration names it. */
export const buckets: Record<string, Bucket> = {
  zelumar: { s3Bucket: 'zelumar-documentos', s3Regiao: 'sa-east-1', s3BucketPath: 'beneficiarios/anexos do app/' },
  brisalva: { s3Bucket: 'brisalva-arquivos', s3Regiao: 'us-east-1' },
};

export type Bucket = {
  s3Bucket: string;
  s3Regiao: string;
  s3BucketPath?: string;
};
