import { CODE_PUSH_VERSION } from '@/api/clients';
import { API_URL, STAGING_API_URL } from '@/api/config';

export const versionLabel = `${API_URL === STAGING_API_URL ? 'stage v' : 'v'}${CODE_PUSH_VERSION}`;
