import { path } from './address';
import { client } from './client';

/** What an administrator may do in a circle. */
export interface KreisAdminPermissions {
  /** Names such as "DELETE_POSTS". */
  permissions: Partial<Record<string, true>>;
}

export const getKreiseAdminPermissions = (kreiseId: string, adminId: string) =>
  client.get<{ permissions?: string[] }>(path`/v2/kreise/${kreiseId}/admin/${adminId}/permissions`);
