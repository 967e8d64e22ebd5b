import { StatusBar } from 'expo-status-bar';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@/core/Colors';

/** Gives the area behind the phone's status bar the app's colour. */
export function StatusBarView() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ height: top, backgroundColor: Colors.cadmiumGreen }}>
      <StatusBar style="light" />
    </View>
  );
}
