// What answers a refused deal, and what explains a price with reward money. Each is fetched when it first opens, and
// stands on the screen for as long as that has something to ask or to explain.
import { useLater } from '@/components/pages/useLater';
import { useAppSelector } from '@/store';
import type { RegularItemSheetProps } from './RegularItemSheet';

export { closeRewardModal, earnReward } from './rewardPrice';

const fetchRegularItemSheet = async () => (await import('./RegularItemSheet')).RegularItemSheet;
const fetchRewardSheet = async () => (await import('./RewardSheet')).RewardSheet;

export function ProductItemModal(props: RegularItemSheetProps) {
  const RegularItemSheet = useLater(true, fetchRegularItemSheet);
  return RegularItemSheet && <RegularItemSheet {...props} />;
}

/** Opens by itself, whatever reward price was tapped on the screen. */
export function RewardDetailModal() {
  const item = useAppSelector(({ localReducer }) => localReducer.rewardItemData);
  const RewardSheet = useLater(item !== null, fetchRewardSheet);
  return item && RewardSheet ? <RewardSheet item={item} /> : null;
}
