// The first screen: the shop's feed, and everything that the app checks when it starts.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ViewCartStrip } from '@/cart';
import { useAppStore } from '@/store';
import { createHome } from './createHome';
import { FeedDashboard } from './feed/FeedDashboard';

export function Home() {
  const store = useAppStore();
  const [home] = useState(() => createHome(store));
  useEffect(() => home.feed.reload(), [home]);

  return (
    <View style={styles.page}>
      <FeedDashboard home={home} />
      <ViewCartStrip />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
