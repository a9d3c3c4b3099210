export { tellUnsaved } from './tellUnsaved';
