// Completes a new address, and saves it.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProceedButton } from '@/components/buttons/ProceedButton';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { clearPictures } from '@/platform/pictures';
import { useAppStore } from '@/store';
import { openMap } from '../map/openMap';
import { AddressFields } from './AddressFields';
import { canChangeAddress } from './canChangeAddress';
import { getTowers } from './form';
import { PlaceBlock } from './PlaceBlock';
import { UnderMap } from './UnderMap';
import { confirmChanges, createUpdateVisit, type UpdateVisit } from './UpdateVisit';
import { useFieldsInView } from './useFieldsInView';

export function UpdateAddress({ navigation, route }: ScreenProps<'UpdateAddress'>) {
  const store = useAppStore();
  const [visit] = useState(() => createUpdateVisit(store, route.params));
  const { form, state } = visit;
  const isSaving = useWatched(state, (now) => now.isSaving);
  const fields = useFieldsInView(form);
  useEffect(() => start(visit), [visit]);

  const toMap = () => {
    if (!canChangeAddress(store)) return;
    openMap(store, { mapProps: { isFromUpdateProfile: false }, fromSearch: false });
  };
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="Update Address" changeStyle />
      <UnderMap
        ref={fields.page}
        point={form.place}
        onLayout={fields.onPageLayout}
        onSheetLayout={fields.onSheetLayout}
      >
        <PlaceBlock place={form.place} onChange={toMap} />
        <View onLayout={fields.onFieldsLayout}>
          <AddressFields form={form} onFocus={fields.onFocus} />
        </View>
      </UnderMap>
      <View style={styles.foot}>
        <ProceedButton btnText="Confirm changes" onClick={() => confirmChanges(visit)} isBusy={isSaving} />
      </View>
    </View>
  );
}

function start(visit: UpdateVisit): () => void {
  void getTowers(visit.form, visit.params.societyObjId);
  void clearPictures();
  return () => {
    visit.isOver = true;
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  foot: { padding: 16, borderTopWidth: 1, borderColor: Colors.whiteSeven },
});
