/** Holds what members haven't sent yet. */
export { keyValueStore as draftStore } from './keyValueStore';
