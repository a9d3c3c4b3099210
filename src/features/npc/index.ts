export { oneOf, type Lines } from './voices/oneOf';
