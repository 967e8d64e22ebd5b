// A wallet's ledger: entries that come page by page, and the lines behind the one that is open.
import type { ApiResponse } from '@/core/api/types';
import type { LedgerPage } from '@/core/records/wallet';
import { createNewest } from '@/core/state/newest';
import { createPages } from '@/core/state/pages';
import { watched } from '@/core/state/watched';

interface OpenEntry<Line> {
  id: number | null;
  /** Null until the service has told them. */
  lines: Line[] | null;
  hasFailed: boolean;
}

export type Ledger<Entry, Line> = ReturnType<typeof createLedger<Entry, Line>>;

/** Its pages count from 0. */
export function createLedger<Entry, Line>(
  askPage: (page: number) => Promise<ApiResponse<{ data: LedgerPage<Entry> }>>,
  askLines: (id: number) => Promise<ApiResponse<{ data: Line[] }>>,
) {
  const pages = createPages(async (page) => {
    const { data, ...answer } = await askPage(page - 1);
    return { ...answer, items: data?.ledger_data, hasNext: data?.is_next };
  });
  const open = watched<OpenEntry<Line>>({ id: null, lines: null, hasFailed: false });
  const newest = createNewest();

  async function show(id: number): Promise<void> {
    open.set({ id, lines: null, hasFailed: false });
    const answer = await newest.of(askLines(id));
    if (!answer) return;
    if (answer.success) open.set({ lines: answer.data ?? [] });
    else open.set({ hasFailed: true });
  }

  return {
    pages,
    open,
    /** Also asks again for lines that were lost. */
    show,
    /** Opens an entry in place of the one that is open, or closes it. */
    toggle(id: number): void {
      newest.drop();
      if (open.now.id === id) open.set({ id: null, lines: null, hasFailed: false });
      else void show(id);
    },
  };
}
