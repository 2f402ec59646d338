import { isRecord } from '@/api/ResponseEnvelope';
import { isFault } from '@/platform/device/crash';

/** What a failed request tells the member. Nothing where the failure is our own. */
export const reasonOf = (error: unknown) => (isRecord(error) && !isFault(error) && typeof error.message === 'string' ? error.message : undefined);
