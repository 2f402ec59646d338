import { storage } from '@/platform/storage/storage';
import { client } from './client';

const getS3Prefix = () => client.get<{ url: string }>('/v4/aws-info', { quiet: true });

export async function setS3Prefix() {
  const { url } = await getS3Prefix();
  storage.set('s3Prefix', url);
}

export async function getS3Link(key: string) {
  if (!storage.getString('s3Prefix')) await setS3Prefix();
  return `${storage.getString('s3Prefix')}/${key}`;
}
