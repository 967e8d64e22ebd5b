import { act } from 'react';
import { expect, test } from 'vitest';
import { createPages } from '@/core/state/pages';
import { draw, tap } from '@/testing/draw';
import { ListEnd } from './ListEnd';

test('a lost page can be asked for again at the end of the list', async () => {
  const answers = [
    { success: true, items: ['okra'], hasNext: true },
    { success: false, error: { message: 'One moment' } },
    { success: true, items: ['peas'] },
  ];
  const pages = createPages(async () => answers.shift() ?? {});
  await pages.reload();
  const page = await draw(<ListEnd pages={pages} />);
  expect(page.querySelector('[aria-label=Loading]')).toBeTruthy();
  await act(() => pages.more());
  await tap('Try again');
  expect(pages.state.now.items).toEqual(['okra', 'peas']);
  expect(page.textContent).toBe('');
});
