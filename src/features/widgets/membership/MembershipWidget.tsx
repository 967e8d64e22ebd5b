// The daily membership in the feed. Its code comes with the first of them; its place is there at once.
import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { useLater } from '@/components/pages/useLater';
import { Colors } from '@/core/look/Colors';
import type { MembershipWidget as Record } from '@/core/records/feed';
import { Gradient } from '@/platform/Gradient';
import { useAppSelector } from '@/store';
import type { WidgetProps } from '../host';
import { heightOf } from './states';

const fetchView = async () => (await import('./MembershipWgt')).MembershipWgt;

export function MembershipWidget(props: WidgetProps<Record>) {
  const { bg_color_1, bg_color_2, data } = props.widget;
  const isVisible = useAppSelector(({ feedReducer }) => feedReducer.membershipVisible);
  // Deferred: drawn between the frames of whoever scrolls.
  const View = useDeferredValue(useLater(true, fetchView));
  return (
    <Gradient
      colors={[bg_color_1 || Colors.white, bg_color_2 || Colors.lightgreen3]}
      style={[
        styles.ground,
        {
          minHeight: heightOf(data, isVisible),
          borderColor: data?.info?.border_color || Colors.lightKhakiTwo,
        },
      ]}
    >
      {View && <View {...props} isVisible={isVisible} />}
    </Gradient>
  );
}

const styles = StyleSheet.create({ ground: { marginBottom: 16, borderBottomWidth: 1 } });
