import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { screenHeight, screenWidth } from '@/core/sizes';
import { isIos } from '@/platform/os';
import { NoScalePressableText } from './NoScaleText';
import { Overlay } from './overlays';

// Customers never fetch its code.
const NetworkLogList = lazy(async () => ({ default: (await import('./NetworkLogList')).NetworkLogList }));

interface NetWorkLoggerModalProps {
  visible: boolean;
  onClose: () => void;
}

/** The testers' view of what went over the network, above the whole screen. */
export function NetWorkLoggerModal({ visible, onClose }: NetWorkLoggerModalProps) {
  if (!visible) return null;
  return (
    <Overlay label="Network log" placement="full" onClose={onClose}>
      <View style={[styles.page, isIos && styles.belowNotch]}>
        <NoScalePressableText
          value="Back"
          onPress={onClose}
          style={styles.back}
          textStyle={styles.backText}
        />
        <Suspense>
          <NetworkLogList />
        </Suspense>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { width: screenWidth, height: screenHeight, paddingBottom: 80, backgroundColor: Colors.white },
  belowNotch: { marginTop: 60 },
  back: { alignSelf: 'flex-end', padding: 16 },
  backText: { fontFamily: FontFamily.medium, fontSize: FontSize.regular, color: Colors.skyBlueDark },
});
