// The refer page between its header and its button. Each kind of scheme has its own head and its own way to say what
// is earned; the code, the cities and the terms are the same for all.
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { Colors } from '@/core/look/Colors';
import { FontSize } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import { type ReferHomeInfo, type ReferralSchemeProduct, Scheme_Type } from '@/core/records/referral';
import { ClipboardComponent } from '../views/ClipboardComponent';
import { ServicableAreas } from '../views/ServicableAreas';
import { DefaultType } from './DefaultType';
import { ProductType } from './ProductType';
import { RewardAndCouponType } from './RewardAndCouponType';

interface SchemeViewProps {
  info: ReferHomeInfo;
  /** The gift that the customer has chosen, in a scheme of products. */
  selectedItem?: ReferralSchemeProduct;
  setSelectedItem: (gift: ReferralSchemeProduct) => void;
}

export function SchemeView({ info, selectedItem, setSelectedItem }: SchemeViewProps) {
  const scheme = info.scheme_json ?? {};
  const openTerms = () => navigate('Tnc', { isFromRefer: true, url: scheme.tnc_url ?? '' });
  const ending = (
    <>
      <ClipboardComponent record={info} />
      <ServicableAreas info={info} />
      {info.tnc_text ? (
        <Touchable testID="termsConditionClickLable" hitSlop={8} onPress={openTerms} style={styles.terms}>
          <HtmlComponent data={info.tnc_text} fontSize={FontSize.small} textColor={Colors.greyishBrownFive} />
        </Touchable>
      ) : null}
    </>
  );
  switch (info.scheme_type) {
    case Scheme_Type.COUPON_TYPE:
    case Scheme_Type.REWARD_TYPE:
      return <RewardAndCouponType scheme={scheme}>{ending}</RewardAndCouponType>;
    case Scheme_Type.PRODUCT_TYPE:
      return (
        <ProductType scheme={scheme} selectedItem={selectedItem} setSelectedItem={setSelectedItem}>
          {ending}
        </ProductType>
      );
    default:
      return <DefaultType scheme={scheme}>{ending}</DefaultType>;
  }
}

const styles = StyleSheet.create({ terms: { alignSelf: 'center', marginTop: 20, padding: 4 } });
