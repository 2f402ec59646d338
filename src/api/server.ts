import { client, type RequestOptions } from './client';

/** The answer's fields are those of the settings. Others are ignored. */
export const getValues = (options?: RequestOptions) => client.get<Record<string, unknown>>('/config', options);

/** The address beside the API. Only a folder named "api" is cut off, never a host. */
export const besideApi = (base: string) => base.replace(/^(\w+:\/\/[^/]+(?:\/[^/]+)*?)\/api(?=\/|$)/, '$1');

export const getServerAlive = () => client.get('/admin/login', { baseURL: besideApi(client.baseURL), quiet: true, takesPages: true });
