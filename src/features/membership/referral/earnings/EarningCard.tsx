// One scheme that has brought something: how much of it is used, and when the rest ends.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import type { ActiveEarning } from '@/core/records/referral';
import { Gradient } from '@/platform/Gradient';
import { pictureOf } from './pictureOf';

interface EarningCardProps {
  earning: ActiveEarning;
  notificationIconClicked: () => void;
}

export function EarningCard({ earning, notificationIconClicked }: EarningCardProps) {
  const { used_percent = 0, expiry_text, expiry_icon } = earning;
  const used = Math.min(100, Math.max(0, used_percent));
  return (
    <View style={styles.card}>
      <View style={styles.sign}>
        <Drawing source={pictureOf(earning, earning.image)} style={styles.picture} />
      </View>
      <View style={styles.column}>
        <NoScaleText value={earning.name} style={styles.name} />
        <View style={styles.track}>
          <Gradient
            colors={[Colors.greenGradient3, Colors.greenGradient2]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.bar, { width: `${used}%` }]}
          />
        </View>
        <View style={styles.usage}>
          <NoScaleText value={earning.usage_tag} style={styles.tag} />
          <HtmlComponent
            data={earning.usage_desc}
            fontSize={FontSize.small}
            textColor={Colors.greyishBrownFive}
          />
        </View>
        {expiry_text ? (
          <Touchable
            hitSlop={{ top: 10, bottom: 10 }}
            onPress={notificationIconClicked}
            style={styles.expiry}
          >
            <HtmlComponent data={expiry_text} fontSize={FontSize.small} textColor={Colors.orange7} />
            <Drawing source={REFER_AND_EARN + expiry_icon} style={styles.icon} />
          </Touchable>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 14, borderRadius: 12, backgroundColor: Colors.white },
  sign: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.greenBackGround2,
  },
  picture: { width: 30, height: 30 },
  column: { flex: 1, gap: 8 },
  name: { ...text('bold', 'regular'), lineHeight: 18 },
  track: {
    width: 200,
    maxWidth: '100%',
    height: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: Colors.whiteSeven,
  },
  bar: { height: 6, borderRadius: 3 },
  usage: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tag: {
    flexShrink: 0,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    ...text('bold', 'small', Colors.cadmiumGreen),
    backgroundColor: Colors.greenBackGround2,
  },
  expiry: { flexDirection: 'row', alignItems: 'center', gap: 6, alignSelf: 'flex-start' },
  icon: { width: 16, height: 16 },
});
