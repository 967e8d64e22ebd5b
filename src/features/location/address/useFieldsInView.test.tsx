/*
 * Calls the hook's handlers with made-up layouts and reads where the page is told to scroll. No
 * sheet layout is given, so its top counts as 0.
 */
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { expect, test, vi } from 'vitest';
import { watched } from '@/core/state/watched';
import { draw } from '@/testing/draw';
import type { AddressForm } from './form';
import { useFieldsInView } from './useFieldsInView';

const form = { state: watched({ isSlotMissing: false, missing: [] }) } as unknown as AddressForm;
const at = (y: number, height: number) => ({ nativeEvent: { layout: { y, height } } }) as LayoutChangeEvent;

let fields: ReturnType<typeof useFieldsInView>;
function Page() {
  fields = useFieldsInView(form);
  return null;
}

test('the field that is typed into stays above the keyboard, also on a short phone', async () => {
  await draw(<Page />);
  const scrollTo = vi.fn<(to: { y: number }) => void>();
  fields.page.current = { scrollTo } as unknown as ScrollView;
  fields.onFieldsLayout(at(100, 400));
  fields.onPageLayout(at(0, 500));
  expect(scrollTo).not.toHaveBeenCalled();

  // The field ends at 190; with the gap of 16 that fits into 500, so the page scrolls just to the
  // fields' top at 100. At a height of 170, 36 are lacking, which gives 136.
  fields.onFocus(190);
  expect(scrollTo.mock.lastCall).toMatchObject([{ y: 100 }]);
  fields.onPageLayout(at(0, 170));
  expect(scrollTo.mock.lastCall).toMatchObject([{ y: 136 }]);
});
