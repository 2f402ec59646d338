import { isRecord } from '@/api/ResponseEnvelope';
import { isFault } from '@/platform/device/crash';

/** The text that a refused request has for the member. Undefined for a fault of the app. */
export const reasonOf = (error: unknown) => (isRecord(error) && !isFault(error) && typeof error.message === 'string' ? error.message : undefined);
