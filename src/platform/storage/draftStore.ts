export { keyValueStore as draftStore } from './keyValueStore';
