// A section of the menu as the service sends it: tiles side by side, or a card of rows.
import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedLine } from '@/components/marks/DashedLine';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG, IMG_TAVESCO_URL } from '@/core/config/AppUrls';
import { fetchAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import { DrawerConstant, type DrawerItem, type DrawerSection } from '@/core/records/menu';
import { session } from '@/core/state/session';
import { Lottie } from '@/platform/Lottie';
import { selectBalance, selectRewardBalance, useAppSelector } from '@/store';

interface MenuSectionProps {
  section: DrawerSection;
  /** Whether its animations play. */
  plays: boolean;
  tap: (id: number) => void;
}

export function MenuSection({ section, plays, tap }: MenuSectionProps) {
  const items = section.icon_list.filter(Boolean);
  if (section.is_horizontal) {
    return (
      <View style={styles.tiles}>
        {items.map((item) => (
          <Tile key={item.id} item={item} onPress={() => tap(item.id)} />
        ))}
      </View>
    );
  }
  return (
    <View style={styles.card}>
      {items.map((item, index) => (
        <Fragment key={item.id}>
          {index > 0 && <DashedLine dashLength={2} dashColor="#D4D4D4" style={styles.line} />}
          <MenuRow
            title={item.title}
            subtitle={item.sub_title}
            right={<RightIcon item={item} plays={plays} />}
            onPress={() => tap(item.id)}
          >
            <ItemIcon icon={item.icon} />
          </MenuRow>
        </Fragment>
      ))}
    </View>
  );
}

function Tile({ item, onPress }: { item: DrawerItem; onPress: () => void }) {
  const balance = useAppSelector(selectBalance);
  const rewardBalance = useAppSelector(selectRewardBalance);
  const rupees = { [DrawerConstant.MY_WALLET]: balance, [DrawerConstant.REWARD_WALLET]: rewardBalance }[
    item.id
  ];
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <ItemIcon icon={item.icon} />
      <View style={styles.words}>
        <NoScaleText value={item.title} numberOfLines={1} style={styles.tileTitle} />
        {rupees !== undefined && <NoScaleText value={`₹${rupees}`} numberOfLines={1} style={styles.rupees} />}
      </View>
    </Touchable>
  );
}

interface MenuRowProps {
  title?: string;
  subtitle?: string;
  /** The icon. */
  children: ReactNode;
  right?: ReactNode;
  onPress: () => void;
}

export function MenuRow({ title, subtitle, children, right, onPress }: MenuRowProps) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      {children}
      <View style={styles.words}>
        <NoScaleText value={title} style={styles.title} />
        {subtitle ? <NoScaleText value={subtitle} style={styles.subtitle} /> : null}
      </View>
      {right}
    </Touchable>
  );
}

function ItemIcon({ icon }: { icon?: string }) {
  return icon ? <Drawing source={IMG + icon} style={styles.icon} /> : null;
}

const RIGHT_HEIGHT = 18;

function RightIcon({ item, plays }: { item: DrawerItem; plays: boolean }) {
  const { id, right_icon, right_icon_type, right_icon_aspect_ratio } = item;
  if (!right_icon) return null;
  if (right_icon_type === 1 && right_icon_aspect_ratio) {
    return (
      <Drawing
        source={right_icon}
        style={{ height: RIGHT_HEIGHT, width: RIGHT_HEIGHT * right_icon_aspect_ratio }}
      />
    );
  }
  const slot = ANIMATED[id];
  return right_icon_type === 2 && slot ? <MovingIcon slot={slot} file={right_icon} plays={plays} /> : null;
}

const ANIMATED: Record<number, keyof typeof session.drawerLottie | undefined> = {
  [DrawerConstant.REFER_AND_EARN]: 'referLottie',
  [DrawerConstant.MY_MEMBERSHIP]: 'membershipLottie',
};

interface MovingIconProps {
  slot: keyof typeof session.drawerLottie;
  file: string;
  plays: boolean;
}

function MovingIcon({ slot, file, plays }: MovingIconProps) {
  const [animation, setAnimation] = useState(session.drawerLottie[slot]);
  const isWanted = plays && !animation;

  useEffect(() => {
    if (!isWanted) return;
    fetchAnimation(`${IMG_TAVESCO_URL}static/lotties/${file}`).then((fetched) => {
      session.drawerLottie[slot] = fetched;
      setAnimation(fetched);
    });
  }, [isWanted, slot, file]);

  const { w = 1, h = 1 } = (animation ?? {}) as { w?: number; h?: number };
  return (
    <View style={{ height: RIGHT_HEIGHT, width: (RIGHT_HEIGHT * w) / h }}>
      {animation && plays && <Lottie source={animation} style={styles.fill} />}
    </View>
  );
}

const GAP = 14;

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: GAP, marginHorizontal: GAP },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: (0.88 * screenWidth) / 2 - 21,
    minHeight: 60,
    paddingLeft: 10,
    // On a phone of 320 points "Subscriptions" needs it all.
    paddingRight: 2,
    paddingVertical: 10,
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  tileTitle: text('regular', 'small', Colors.greyishBrownFive),
  rupees: { marginTop: 2, ...text('bold', 'medium') },

  card: { marginTop: GAP, marginHorizontal: GAP, borderRadius: 14, backgroundColor: Colors.white },
  line: { marginHorizontal: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 52,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
  words: { flex: 1 },
  title: { ...text('medium', 'regular'), lineHeight: 18 },
  subtitle: { marginTop: 2, ...paragraph('regular', 'small', Colors.warmGrey) },
  icon: { width: 24, height: 24 },
  fill: { width: '100%', height: '100%' },
});
