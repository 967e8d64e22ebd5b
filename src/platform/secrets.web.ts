import type { Secrets } from './secrets';

export const secrets: Secrets | null = null;
