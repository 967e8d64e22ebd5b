// For testers: the HTTP exchanges of this run, the newest first. A tap shows one in full.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Exchange, exchanges } from '@/core/logs/networkLog';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenHeight, screenWidth } from '@/core/look/sizes';
import { isIos } from '@/platform/os';
import { Touchable } from '../buttons/Touchable';
import { List } from '../lists/List';
import { NoScalePressableText, NoScaleText } from '../texts/NoScaleText';

export function NetworkLogList({ onClose }: { onClose: () => void }) {
  // The initializer runs on mount only, so rows don't move while somebody reads; later exchanges
  // appear when the log is opened anew. Only the array is copied: the rows hold the same Exchange
  // objects as the log.
  const [shown] = useState(() => [...exchanges]);
  return (
    <View style={[styles.page, isIos && styles.belowNotch]}>
      <NoScalePressableText value="Back" onPress={onClose} style={styles.back} textStyle={styles.backText} />
      <List
        data={shown}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <ExchangeRow exchange={item} />}
      />
    </View>
  );
}

function ExchangeRow({ exchange }: { exchange: Exchange }) {
  // Kept by each row for itself, so several exchanges can be open at once for comparison.
  const [isOpen, setOpen] = useState(false);
  // The heading takes the status, else the failure, else a dot sign: 'GET 200 · 85 ms' when
  // answered, 'GET … · … ms' while neither is known. In the detail, parts that are missing or
  // empty are filtered out, so they leave no blank lines.
  const { method, url, startedAt, took, status, failure, headers, body, answer } = exchange;
  // A missing status counts as 0, so an exchange still under way isn't shown as failed. 304 keeps
  // the normal colour, 404 turns red, and so does any failure text.
  const failed = Boolean(failure) || (status ?? 0) >= 400;
  return (
    <View style={styles.row}>
      <Touchable onPress={() => setOpen(!isOpen)}>
        <NoScaleText
          value={`${method} ${status ?? failure ?? '…'} · ${took ?? '…'} ms · ${new Date(startedAt).toLocaleTimeString()}`}
          style={[styles.head, failed && styles.failed]}
        />
        <NoScaleText value={url} numberOfLines={isOpen ? undefined : 2} style={styles.text} />
      </Touchable>
      {isOpen && (
        <NoScaleText
          selectable
          value={[headers && JSON.stringify(headers, null, 1), body, answer].filter(Boolean).join('\n\n')}
          style={[styles.text, styles.detail]}
        />
      )}
    </View>
  );
}

/**
 * Padding counts within the height in React Native. On iOS the page moves down by 60, and the
 * bottom padding of 80 makes up for that with 20 to spare, so the end of the list isn't pushed off
 * by the shift.
 */
const styles = StyleSheet.create({
  page: { width: screenWidth, height: screenHeight, paddingBottom: 80, backgroundColor: Colors.white },
  belowNotch: { marginTop: 60 },
  back: { alignSelf: 'flex-end', padding: 16 },
  backText: text('medium', 'regular', Colors.skyBlueDark),
  row: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.bordere3,
  },
  head: text('medium', 'small', Colors.mediumGreen),
  failed: { color: Colors.newRed },
  text: { marginTop: 2, ...text('regular', 'small') },
  detail: { marginTop: 8, color: Colors.greyishBrownFive },
});
