// A complaint about single products of an order.
import { useCallback, useEffect, useState } from 'react';
import { type ListRenderItem, StyleSheet, View } from 'react-native';
import { List } from '@/components/lists/List';
import { DashedRule } from '@/components/marks/DashedRule';
import { showDialog } from '@/components/overlays';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import type { TicketOrderItem } from '@/core/records/help';
import { useWatched } from '@/core/state/watched';
import { ActionCreators, type DeleteImgData, useAppSelector, useAppStore } from '@/store';
import { look } from '../parts/look';
import { ProceedBar } from '../parts/ProceedBar';
import { DeliveredOrder } from './DeliveredOrder';
import type { FormProps } from './FormProps';
import { ItemRow } from './ItemRow';
import { createItemComplaint, type ItemComplaint } from './itemComplaint';
import { PackRows } from './PackRows';

export function ItemForm({ navigation, orderId, form, isChange, isSending, onSubmit }: FormProps) {
  const store = useAppStore();
  const [complaint] = useState(() =>
    createItemComplaint(store, orderId, form, isChange ? form.issue_items : undefined),
  );
  useDeletionQuestion();
  const { order_items: items = [], order_details: order } = form;

  const renderItem = useCallback<ListRenderItem<TicketOrderItem>>(
    ({ item, index }) => (
      <View>
        {index > 0 && <DashedRule />}
        {item.is_combo ? (
          <PackRows item={item} complaint={complaint} />
        ) : (
          <ItemRow item={item} complaint={complaint} />
        )}
      </View>
    ),
    [complaint],
  );

  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="Item Related" changeStyle />
      <List
        data={items}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={
          <View style={styles.head}>
            {order && <DeliveredOrder order={order} />}
            <NoScaleText
              value={order?.select_items_text_new}
              role="heading"
              aria-level={2}
              style={look.headline}
            />
            <DashedRule />
          </View>
        }
        contentContainerStyle={styles.list}
      />
      <ItemProceed complaint={complaint} isSending={isSending} onSubmit={onSubmit} />
    </View>
  );
}

const keyOf = ({ id }: TicketOrderItem) => String(id);

interface ItemProceedProps extends Pick<FormProps, 'isSending' | 'onSubmit'> {
  complaint: ItemComplaint;
}

function ItemProceed({ complaint, isSending, onSubmit }: ItemProceedProps) {
  const missing = useWatched(complaint.state, () => complaint.gap()?.missing);
  const product = useWatched(complaint.state, () => complaint.gap()?.product?.prod_name);
  return (
    <ProceedBar
      missing={missing}
      product={product}
      isSending={isSending}
      onPress={() => onSubmit(complaint.body())}
    />
  );
}

/** The strip whose photo it is hears the answer through the store. */
function useDeletionQuestion(): void {
  const { dispatch } = useAppStore();
  const request = useAppSelector(({ localReducer }) => localReducer.deleteImgData);

  // What was confirmed in another form is done.
  useEffect(() => void dispatch(ActionCreators.setDeleteImgData(null)), [dispatch]);

  useEffect(() => {
    if (!request?.show) return;
    const answer = (data: DeleteImgData) => () =>
      dispatch(ActionCreators.setDeleteImgData({ ...data, show: false }));
    showDialog({
      picture: request.uri,
      title: 'Are you sure you want to delete this photo?',
      buttons: [
        { text: 'Yes', onPress: answer({ ...request, shouldDelete: true }) },
        { text: 'No', onPress: answer({ show: false, shouldDelete: false }) },
      ],
      mustAnswer: true,
    });
  }, [request, dispatch]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  list: { padding: 16 },
  head: { gap: 12 },
});
