import { client } from './client';

export interface LinkInfo {
  image?: string;
  title?: string;
  description?: string;
}

export const getLinkInfo = (target: string) => client.get<LinkInfo>('/link-preview', { query: { target }, quiet: true, sparesServer: true });
