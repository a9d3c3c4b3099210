import { emptyMaintenance, type AppEndpoints, type MaintenanceInfo } from '../../src/api/app/records.ts';
import { endpointsOf } from '../frame/endpoint.ts';

const endpoint = endpointsOf<AppEndpoints>();

export const app = [
  endpoint('GET /maintenance', {
    access: 'anyone',
    run: ({ store }) => {
      const stored = store.setting('maintenance');
      return stored ? (JSON.parse(stored) as MaintenanceInfo) : emptyMaintenance;
    },
  }),
];
