// A raised ticket lists its products under what was wrong with them.
import type { ItemIssueOption, RaisedIssueLine } from '@/core/records/help';
import { hasId } from './itemComplaint';

export interface Section {
  title: string;
  lines: RaisedIssueLine[];
}

/** Single products first, then packs, both by the issue's number; what is called the same stands together. */
export function sectionsOf(lines: RaisedIssueLine[], issues: ItemIssueOption[] = []): Section[] {
  const singles = lines.filter((line) => line.combo_id === 0);
  const packs = lines.filter((line) => line.combo_id !== 0).flatMap(packByIssue);
  const byIssue = (one: RaisedIssueLine, other: RaisedIssueLine) => one.issue_id - other.issue_id;
  const sections = new Map<string, RaisedIssueLine[]>();
  for (const line of [...singles.sort(byIssue), ...packs.sort(byIssue)]) {
    const title = issues.find(hasId(line.issue_id))?.title ?? '';
    sections.set(title, [...(sections.get(title) ?? []), line]);
  }
  return [...sections].map(([title, lines]) => ({ title, lines }));
}

/** Once under each issue, with the products that have it. */
function packByIssue(pack: RaisedIssueLine): RaisedIssueLine[] {
  const products = pack.combo_prods ?? [];
  const issues = new Set(products.map(({ issue_id }) => issue_id));
  return [...issues].map((issue_id) => ({
    ...pack,
    issue_id,
    combo_prods: products.filter((product) => product.issue_id === issue_id),
  }));
}
