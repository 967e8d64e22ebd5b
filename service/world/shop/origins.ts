// Where each product comes from, how far tomorrow's batch is on its way, and its laboratory report.
import type { ReportPage, TraceStep } from '../../../src/core/records/browse.ts';
import { dayAfter, HOUR, nearDayText, timeText } from '../days.ts';
import { type Good, goodOf } from './catalogue.ts';

/** What happens to a batch until tomorrow's delivery: hours from the midnight of today. */
const steps = [
  { title: 'Ripe in the field', hours: -7, picture: 'harvested' },
  { title: 'Harvest and lab test', hours: 17, picture: 'tested' },
  { title: 'Packing', hours: 26, picture: 'packed' },
  { title: 'At your door', hours: 31, picture: 'delivered' },
];

export function stepsOf(now = Date.now()): TraceStep[] {
  return steps.map(({ title, hours, picture }) => {
    const at = dayAfter(now) + hours * HOUR;
    return {
      title,
      timings: `${at < dayAfter(now) ? 'Yesterday' : nearDayText(at, now)}, ${timeText(at)}`,
      is_active: at <= now,
      active_image: `trace-${picture}.webp`,
      inactive_image: `trace-${picture}-later.webp`,
      color: '#2F6B0F',
      bg_color: '#E4F4D6',
    };
  });
}

/** The batch of an id that a product carries as `trace_id`. */
export function batchOf(traceId: unknown): Good | undefined {
  return goodOf(String(traceId).replace(/^F/, ''));
}

/** Pages without a ratio are as high as a sheet of paper. */
export const labReport: ReportPage[] = [
  { image_id: 'lab-report-1.webp', aspect_ratio: 0.7 },
  { image_id: 'lab-report-2.webp' },
];
