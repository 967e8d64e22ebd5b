// A complaint about an order as a whole.
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WordsBox } from '@/components/fields/WordsBox';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { useAskedOnce } from '@/components/pages/useAskedOnce';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { fetchHelpCenterOrderDetails } from '@/core/api/helpCentre';
import { useWatched } from '@/core/state/watched';
import { useAppStore } from '@/store';
import { Chips } from '../parts/Chips';
import { look } from '../parts/look';
import { OrderHead } from '../parts/OrderHead';
import { ProceedBar } from '../parts/ProceedBar';
import type { FormProps } from './FormProps';
import { createOrderComplaint, MOST_PHOTOS, missingInOrder } from './orderComplaint';
import { PhotoButton } from './PhotoButton';
import { PhotoStrip } from './PhotoStrip';

export function OrderForm({ navigation, orderId, form, isChange, isSending, onSubmit }: FormProps) {
  const store = useAppStore();
  const [complaint] = useState(() => createOrderComplaint(store, form, isChange));
  const answer = useWatched(complaint.state, (now) => now);
  const { issue, photos, description } = answer;
  const { id, order_ticket, entry_time } = form.order_details ?? {};
  // Nobody loses what they are typing for want of it.
  const order = useAskedOnce(
    (accessToken) =>
      fetchHelpCenterOrderDetails({
        accessToken,
        orderId: id ?? orderId,
        case_type: order_ticket?.issue_type,
      }),
    true,
  );

  return (
    <View style={look.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={id ? `Order Id ${id}` : 'Delivery and Other Issues'}
        changeStyle
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={look.page}>
        <OrderHead order={order ?? { date_text: entry_time }} />
        <View style={[look.card, styles.card]}>
          <Chips
            label="Select issue"
            choices={form.issues?.order ?? []}
            titleOf={({ title }) => title}
            isChosen={(option) => option.id === issue?.id}
            onChoose={(option) => complaint.state.set({ issue: option })}
          />
          {issue?.text_required && (
            <WordsBox
              value={description}
              onChange={(words) => complaint.state.set({ description: words })}
              placeholder="Let us know what went wrong"
            />
          )}
          {issue?.picture_required && (
            <>
              <NoScaleText value="*Please upload photos" style={[look.note, look.centred]} />
              {photos.length > 0 && <PhotoStrip photos={photos} onRemove={complaint.removePhoto} atOnce />}
              {photos.length < MOST_PHOTOS && (
                <PhotoButton count={photos.length} onPhoto={complaint.addPhoto} />
              )}
            </>
          )}
        </View>
      </ScrollView>
      <ProceedBar
        missing={missingInOrder(answer)}
        isSending={isSending}
        onPress={() => onSubmit(complaint.body())}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
