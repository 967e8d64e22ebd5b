// Any page of the web, inside the app.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { EmptyState } from '@/components/pages/EmptyState';
import { LoadedPage } from '@/components/pages/LoadedPage';
import { Colors } from '@/core/look/Colors';
import { goBack, type ScreenProps } from '@/core/navigation';
import { Icon } from '@/platform/Icon';
import { mayOpen } from '@/platform/schemes';
import magnifier from '@/res/images/magnifier.webp';

export function WebviewComponent({ route }: ScreenProps<'WebviewComponent'>) {
  const link = route.params?.youtubeLink ?? '';
  return (
    <View style={styles.screen}>
      <Touchable accessibilityLabel="Back" hitSlop={12} onPress={goBack} style={styles.back}>
        <Icon name="back" size={18} />
      </Touchable>
      {/* A link from outside may name anything, also a file on the phone. */}
      {mayOpen(link) ? (
        <LoadedPage address={link} label="Web page" />
      ) : (
        <EmptyState picture={magnifier} title="This page can't be opened." />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  back: {
    position: 'absolute',
    top: 16,
    left: 16,
    zIndex: 1,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
});
