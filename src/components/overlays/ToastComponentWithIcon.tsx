import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { ActionCreators, useAppDispatch } from '@/store';
import { HtmlComponent } from '../texts/HtmlComponent';
import { NoScaleText } from '../texts/NoScaleText';
import { useHeld } from './useHeld';
import { useToastPlace } from './useToastPlace';

const PHASE_MS = 1000;

/** Confirms something with a sign and a text, which may be HTML. */
export function ToastComponentWithIcon() {
  const dispatch = useAppDispatch();
  const held = useHeld('snackBarWithIcon');
  const place = useToastPlace(40);
  const toast = held.find(Boolean);

  useEffect(() => {
    const shown = held.find(Boolean);
    if (!shown?.message && !shown?.htmlmsg) return;
    const phase = held[0]?.duration || PHASE_MS;
    const end = setTimeout(() => dispatch(ActionCreators.hideSnackBarWithIcon()), 3 * phase);
    return () => clearTimeout(end);
  }, [held, dispatch]);

  if (!toast?.message && !toast?.htmlmsg) return null;
  const color = toast.txtcolor || Colors.white;
  return (
    <View
      {...saidAtOnce}
      pointerEvents="none"
      style={[styles.box, place, { backgroundColor: toast.bgcolor || Colors.apple }]}
    >
      <Icon name="checkFilled" size={20} color={color} />
      {toast.htmlmsg ? (
        <View style={styles.html}>
          <HtmlComponent data={toast.htmlmsg} textColor={color} fontSize={FontSize.small} />
        </View>
      ) : (
        <NoScaleText value={toast.message} style={[styles.text, { color }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 10,
    right: 10,
    minHeight: 50,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 11,
    flexDirection: 'row',
    alignItems: 'center',
  },
  html: { flex: 1, marginLeft: 5, marginRight: 14 },
  text: { flex: 1, marginLeft: 5, ...text('regular', 12) },
});
