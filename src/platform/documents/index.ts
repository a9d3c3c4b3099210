import { chooseService } from '../chooseService';
import { cloud } from '../cloud';
import { live } from '../live';
import { CloudDocuments } from './cloud/CloudDocuments';
import type { Documents } from './contract';
import { LiveDocuments } from './LiveDocuments';

export type * from './contract';
export { DocumentError } from './contract';
export { type Constraint, orderBy, query, where } from './query';

export const documents = chooseService<Documents>(
  'live documents',
  cloud,
  // Fetched only where the cloud is used: browsers would load its library with the first page.
  () => new CloudDocuments(async () => (await import('./cloud/openCloud')).openCloud()),
  new LiveDocuments(live),
);
