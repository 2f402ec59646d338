import { handleResponse } from './directRequest';

/** The endpoint functions that watchers call, by name. */
export const endpoints = {
  handleResponse,
};
