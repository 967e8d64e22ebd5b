/*
 * Draws the scheme in which the customer picks one of several gifts. The choice lives in the
 * parent: selectedItem comes in, marks one card and feeds the terms below, and a tap sends the new
 * gift out through setSelectedItem. The head and the common parts passed as children go through
 * Scheme, as with the other kinds.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '@/components/marks/DashedLine';
import { Drawing } from '@/components/media/Drawing';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph, text } from '@/core/look/Fonts';
import type { ReferralScheme, ReferralSchemeProduct } from '@/core/records/referral';
import { Type1TncComp } from '../views/Terms';
import { GiftCard } from './GiftCard';
import { Scheme } from './Scheme';

interface ProductTypeProps {
  scheme: ReferralScheme;
  /**
   * Has to be the very object from scheme.product_data, since cards are matched by identity; a
   * copy with the same fields would mark none. Undefined leaves all cards unselected.
   */
  selectedItem?: ReferralSchemeProduct;
  setSelectedItem: (gift: ReferralSchemeProduct) => void;
  children: ReactNode;
}

/** A product for each neighbour, which the customer chooses. */
export function ProductType({ scheme, selectedItem, setSelectedItem, children }: ProductTypeProps) {
  // Picture and title share one line; the scheme's own text follows below as HTML.
  const head = (
    <>
      <View style={styles.line}>
        <Drawing source={REFER_AND_EARN + scheme.rne_image} style={styles.picture} />
        <NoScaleText value={scheme.header_text} style={styles.text} />
      </View>
      <HtmlComponent data={scheme.scheme_text} fontSize={FontSize.xLarge} textColor={Colors.white} />
    </>
  );
  // The divider goes before each gift except the first, so three gifts get two of them and a
  // single gift none. The terms are those of the selected gift, not of the scheme, and so change
  // with the choice.
  return (
    <Scheme head={head} headStyle={styles.head}>
      <View role="radiogroup" accessibilityLabel={scheme.free_gift_title} style={styles.gifts}>
        <NoScaleText value={scheme.free_gift_title} style={styles.title} />
        {scheme.product_data?.map((gift, index) => (
          <Fragment key={index}>
            {index > 0 && <Or />}
            <GiftCard gift={gift} isSelected={gift === selectedItem} onPress={() => setSelectedItem(gift)} />
          </Fragment>
        ))}
      </View>
      <Type1TncComp record={selectedItem} />
      {children}
    </Scheme>
  );
}

/**
 * The badge comes after the line and has a ground of its own, so it covers the dashes behind it.
 */
function Or() {
  return (
    <View style={styles.or}>
      <DashedLine dashLength={4} dashGap={4} dashThickness={1} dashColor={Colors.apple} />
      <NoScaleText value="OR" style={styles.badge} />
    </View>
  );
}

/**
 * The badge is out of the layout, so the line alone is centred in the 36 of the divider. A radius
 * of 14 makes its 28 by 28 square a circle, and the line height of 28 sets the word at mid-height.
 */
const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 117,
    paddingBottom: 14,
    paddingHorizontal: 16,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 40, height: 40 },
  text: { flexShrink: 1, ...paragraph('bold', 'xLarge', Colors.white) },
  gifts: {
    marginTop: 18,
    paddingVertical: 16,
    paddingHorizontal: 12,
    borderRadius: 14,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: Colors.apple,
    backgroundColor: Colors.white,
  },
  title: { marginBottom: 12, textAlign: 'center', ...text('bold', 'medium') },
  or: { height: 36, justifyContent: 'center' },
  badge: {
    position: 'absolute',
    right: '31%',
    width: 28,
    height: 28,
    borderRadius: 14,
    overflow: 'hidden',
    textAlign: 'center',
    ...text('bold', 'xSmall', Colors.cadmiumGreen),
    lineHeight: 28,
    backgroundColor: Colors.greenBackGround2,
  },
});
