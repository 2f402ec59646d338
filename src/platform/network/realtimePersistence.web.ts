export { indexedDBLocalPersistence as realtimePersistence } from 'firebase/auth';
