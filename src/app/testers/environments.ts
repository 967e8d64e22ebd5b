// The services that a tester can choose.
import { settings } from '@/core/config/settings';

const { stage1, stage2, stage3, stage5, qa1, preProd2 } = settings.testApiRoots;

export const environments = [
  { id: '1', label: 'Stage1', value: stage1 },
  { id: '2', label: 'Stage2', value: stage2 },
  { id: '3', label: 'stage3', value: stage3 },
  { id: '4', label: 'stage5', value: stage5 },
  { id: '5', label: 'QA1', value: qa1 },
  { id: '6', label: 'Pre Prod 2', value: preProd2 },
  { id: '7', label: 'Prod', value: settings.apiRoot },
] as const;

/** The API root of a typed name; null for what would lead to another host. */
export function rootOf(name: string): string | null {
  const host = name.trim();
  return /^[a-z0-9.-]+$/i.test(host) ? `https://${host}.${settings.testDomain}/` : null;
}
