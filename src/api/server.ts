import { client, type RequestOptions } from './client';

/** The answer's keys are those of the settings record; what isn't known there is ignored. */
export const getValues = (options?: RequestOptions) => client.get<Record<string, unknown>>('/config', options);

/** The probe stands beside the API, not below it. Only a folder named "api" goes, never a host of that name. */
export const besideApi = (base: string) => base.replace(/^(\w+:\/\/[^/]+(?:\/[^/]+)*?)\/api(?=\/|$)/, '$1');

export const getServerAlive = () => client.get('/admin/login', { baseURL: besideApi(client.baseURL), quiet: true, takesPages: true });
