/** Where texts stay that a member hasn't sent yet: on phones with all else that is kept. */
export { keyValueStore as draftStore } from './keyValueStore';
