import { joinAddress } from './address';
import { API } from './directRequest';
import { jsonHeaders } from './requestHeaders';

/** This answer has no envelope, and counts whatever its status. */
export async function checkIsUpdateNeeded(current: string, available: string) {
  const answer = await fetch(joinAddress(API, '/v4/check-for-updates'), {
    method: 'POST',
    headers: jsonHeaders,
    body: JSON.stringify({ current, available }),
  });
  const { isNeeded = false } = (await answer.json()) as { isNeeded?: boolean };
  return isNeeded;
}
