// For testers: the HTTP exchanges of this run, the newest first. A tap shows one in full.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { type Exchange, exchanges } from '@/core/networkLog';
import { List } from './List';
import { NoScaleText } from './NoScaleText';
import { Touchable } from './Touchable';

export function NetworkLogList() {
  const [shown] = useState(() => [...exchanges]);
  return (
    <List
      data={shown}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ExchangeRow exchange={item} />}
    />
  );
}

function ExchangeRow({ exchange }: { exchange: Exchange }) {
  const [isOpen, setOpen] = useState(false);
  const { method, url, startedAt, took, status, failure, headers, body, answer } = exchange;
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

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.bordere3,
  },
  head: { fontFamily: FontFamily.medium, fontSize: FontSize.small, color: Colors.mediumGreen },
  failed: { color: Colors.newRed },
  text: { marginTop: 2, fontFamily: FontFamily.regular, fontSize: FontSize.small, color: Colors.black6 },
  detail: { marginTop: 8, color: Colors.greyishBrownFive },
});
