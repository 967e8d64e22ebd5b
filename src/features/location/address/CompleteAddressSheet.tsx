// The sheet that asks for a complete address: first for the point on the map, then for the door.
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ProceedButton } from '@/components/buttons/ProceedButton';
import { Drawing } from '@/components/media/Drawing';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { AddressSaveBody } from '@/core/records/address';
import { Icon } from '@/platform/Icon';
import { saidAtOnce } from '@/platform/saidAtOnce';
import building from '@/res/images/building.webp';
import { selectAddress, useAppSelector, useAppStore } from '@/store';
import { openMap } from '../map/openMap';
import { tellFailure } from '../messages';
import { AddressFields } from './AddressFields';
import type { CompleteAddressProps } from './CompleteAddress';
import { canChangeAddress } from './canChangeAddress';
import { complete, createForm, getTowers } from './form';
import { PlaceBlock } from './PlaceBlock';
import { isPhoneFar } from './phoneDistance';
import { saveCompleteAddress } from './saveCompleteAddress';
import { tallSheet } from './tallSheet';
import { useFieldsInView } from './useFieldsInView';

export function CompleteAddressSheet({ opener, place, onClose, onSaved }: CompleteAddressProps) {
  const store = useAppStore();
  useEffect(() => reportEvent('Complete address popup display'), []);

  const toMap = () => {
    onClose();
    openMap(store, { ...opener, mapProps: { isFromUpdateProfile: false }, fromSearch: false });
  };
  const body = place?.addressObjdata?.body;
  return body ? (
    <Form place={place} body={body} toMap={toMap} onClose={onClose} onSaved={onSaved} />
  ) : (
    <Prompt toMap={toMap} onClose={onClose} />
  );
}

interface PromptProps {
  toMap: () => void;
  onClose: () => void;
}

function Prompt({ toMap, onClose }: PromptProps) {
  const store = useAppStore();
  const address = useAppSelector(selectAddress);
  const [isFar, setFar] = useState(false);
  useEffect(() => void isPhoneFar(store).then(setFar), [store]);
  return (
    <ClosableSheet label="Complete your address" onClose={onClose} style={styles.prompt}>
      {address && <PlaceBlock place={address} />}
      {isFar && (
        <View {...saidAtOnce} style={styles.warning}>
          <Icon name="alert" size={24} color={Colors.brownish} />
          <NoScaleText value={FAR} style={styles.warningText} />
        </View>
      )}
      <ProceedButton btnText={isFar ? 'Review location' : 'Complete your address'} onClick={toMap} />
    </ClosableSheet>
  );
}

const FAR =
  'Your current location is different from the previously saved location. Please review before placing the order.';

interface FormProps extends PromptProps {
  place: NonNullable<CompleteAddressProps['place']>;
  body: AddressSaveBody;
  onSaved: () => void;
}

function Form({ place, body, toMap, onClose, onSaved }: FormProps) {
  const store = useAppStore();
  const [form] = useState(() => createForm(store, body, place.slotPreferenceData));
  const isSaving = useRef(false);
  const fields = useFieldsInView(form);
  useEffect(() => void getTowers(form, place.societyObjId), [form, place]);

  const save = async () => {
    if (isSaving.current || !canChangeAddress(store)) return;
    const address = complete(form);
    if (!address) return;
    isSaving.current = true;
    const refusal = await saveCompleteAddress(store, body, address);
    isSaving.current = false;
    if (refusal) return tellFailure(store, refusal);
    reportEvent('Location change successful', { source: 'Complete address popup' });
    onSaved();
  };

  return (
    <ClosableSheet label="Delivery address" onClose={onClose} staysOnOutsideTap style={styles.form}>
      <ScrollView
        ref={fields.page}
        onLayout={fields.onPageLayout}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <PlaceBlock place={body} onChange={() => canChangeAddress(store) && toMap()} />
        <View onLayout={fields.onFieldsLayout}>
          <AddressFields form={form} onFocus={fields.onFocus} />
        </View>
        <Drawing source={building} style={styles.picture} />
      </ScrollView>
      <View testID="saveAndProceedLabel" style={styles.foot}>
        <ProceedButton btnText="Add delivery address" onClick={save} />
      </View>
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  prompt: { gap: 20 },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: Colors.lemonChiffon,
  },
  warningText: { flex: 1, ...text('regular', 'small', Colors.brownish), lineHeight: 18 },
  form: { ...tallSheet, paddingHorizontal: 0 },
  page: { flexGrow: 1, gap: 16, paddingHorizontal: 16 },
  picture: { alignSelf: 'center', width: 72, height: 72, marginTop: 'auto', marginBottom: -1 },
  foot: { padding: 16, borderTopWidth: 1, borderColor: Colors.whiteSeven },
});
