// The card at the top of the menu: who the customer is, and where their fruit goes.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getFormattedLocationNew } from '@/core/address';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { lineOrTwo } from '@/core/look/sizes';
import { navigate } from '@/core/navigation';
import { DrawerConstant, type DrawerData } from '@/core/records/menu';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { selectAccessToken, useAppSelector, useAppStore } from '@/store';
import { MenuPlaceholder } from './MenuPlaceholder';
import { headerClick } from './menuTaps';

interface MenuHeaderProps {
  header: DrawerData['header_data'];
  isLoading: boolean;
  isOpen: boolean;
  tap: (id: number) => void;
}

export function MenuHeader({ header, isLoading, isOpen, tap }: MenuHeaderProps) {
  const store = useAppStore();
  const safePicture = !isLoading && header?.safe_image_id;
  return (
    <View>
      <View style={[styles.band, { height: safePicture ? 150 : 80 }]} />
      <View style={[styles.card, { marginTop: safePicture ? 70 : 24, paddingTop: safePicture ? 58 : 14 }]}>
        {safePicture ? (
          <Touchable
            accessibilityLabel="Safe produce"
            disabled={!isOpen}
            onPress={() => headerClick(store)}
            style={styles.safe}
          >
            <Drawing source={IMG + safePicture} style={styles.safePicture} />
          </Touchable>
        ) : null}
        {isLoading || !header ? <MenuPlaceholder height={100} /> : <Customer header={header} tap={tap} />}
      </View>
    </View>
  );
}

function Customer({
  header,
  tap,
}: {
  header: NonNullable<DrawerData['header_data']>;
  tap: (id: number) => void;
}) {
  const isSignedIn = Boolean(useAppSelector(selectAccessToken));
  const partnerId = useAppSelector((state) => state.appReducer.drawerData?.consumer_info?.agent_id);
  const flags = useAppSelector((state) => state.appReducer.appConfig?.address_flags);
  const address = getFormattedLocationNew(header.address, flags).replace(/\n/g, ', ').replace(/,,/g, ',');
  return (
    <View style={styles.customer}>
      {header.user_ico_img ? (
        <Picture source={IMG + header.user_ico_img} placeholder={false} style={styles.face} />
      ) : null}
      <View style={styles.words}>
        <View style={styles.titleLine}>
          <NoScaleText
            role="heading"
            value={header.title}
            numberOfLines={lineOrTwo}
            ellipsizeMode="tail"
            style={styles.title}
          />
          {isSignedIn && (
            <Touchable hitSlop={12} onPress={() => tap(DrawerConstant.PROFILE)} style={styles.edit}>
              <NoScaleText value="Edit" style={styles.editText} />
            </Touchable>
          )}
        </View>
        {header.heading ? <NoScaleText value={header.heading} style={styles.heading} /> : null}
        {address ? (
          <NoScaleText value={address} numberOfLines={1} ellipsizeMode="tail" style={styles.address} />
        ) : null}
        {isSignedIn && partnerId === 0 && (
          <Touchable hitSlop={10} onPress={() => navigate('DeliveryLocationScreen')} style={styles.warning}>
            <Icon name="alert" size={14} color={Colors.notificationText} />
            <NoScaleText value="Unserviceable" style={styles.warningText} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const SAFE_HEIGHT = 104;

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.cadmiumGreen },
  card: {
    marginHorizontal: 14,
    paddingHorizontal: 12,
    paddingBottom: 14,
    borderRadius: 14,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.08)',
  },
  safe: { position: 'absolute', top: -54, alignSelf: 'center' },
  safePicture: { height: SAFE_HEIGHT, width: SAFE_HEIGHT * 1.73, borderRadius: 12 },
  customer: { flexDirection: 'row', gap: 12 },
  face: { width: 56, height: 56 },
  words: { flex: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  title: { flex: 1, minWidth: 0, ...text('bold', 'medium') },
  edit: {
    height: 24,
    paddingHorizontal: 12,
    borderRadius: 12,
    justifyContent: 'center',
    backgroundColor: Colors.lightgreen5,
  },
  editText: text('medium', 'small', Colors.cadmiumGreen),
  heading: { marginTop: 2, ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 17 },
  address: { marginTop: 2, ...text('regular', 'small', Colors.warmGrey) },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 24,
    marginTop: 8,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: Colors.notificationColor,
  },
  warningText: text('medium', 'small', Colors.notificationText),
});
