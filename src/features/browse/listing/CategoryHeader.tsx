// The title bar of a category, with the way to all others.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { openSearch } from '@/components/shared/openSearch';
import { NetWorkLoggerModal } from '@/components/testers/NetWorkLoggerModal';
import { TestersDoor } from '@/components/testers/TestersDoor';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { COMMON_HEADER_HEIGHT } from '@/core/look/sizes';
import { goBack } from '@/core/navigation';
import { Icon } from '@/platform/Icon';
import { useAppStore } from '@/store';

interface CategoryHeaderProps {
  categoryName?: string;
  categoryClicked: () => void;
  isCategoryModalVisible: boolean;
}

export function CategoryHeader(props: CategoryHeaderProps) {
  const { categoryName, categoryClicked, isCategoryModalVisible } = props;
  const store = useAppStore();
  const [showsLog, setShowsLog] = useState(false);
  return (
    <View style={styles.bar}>
      <Touchable onPress={goBack} accessibilityLabel="Back" style={styles.icon}>
        <Icon name="back" size={22} />
      </Touchable>
      <View style={styles.titles}>
        <TestersDoor role="heading" onPress={() => setShowsLog(true)} style={styles.title}>
          <NoScaleText value={categoryName} numberOfLines={1} style={styles.name} />
        </TestersDoor>
        <Touchable
          onPress={categoryClicked}
          aria-expanded={isCategoryModalVisible}
          hitSlop={{ top: 2, bottom: 12, left: 8, right: 24 }}
          style={styles.all}
        >
          <NoScaleText value="All Categories" style={styles.allText} />
          <Icon name={isCategoryModalVisible ? 'up' : 'down'} size={18} color={Colors.cadmiumGreen} />
        </Touchable>
      </View>
      <Touchable
        onPress={() => openSearch(store)}
        accessibilityLabel="Search"
        testID="searchBarLabel"
        style={styles.icon}
      >
        <Icon name="search" size={22} />
      </Touchable>
      <NetWorkLoggerModal visible={showsLog} onClose={() => setShowsLog(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: COMMON_HEADER_HEIGHT,
    backgroundColor: Colors.white,
  },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  titles: { flex: 1, alignItems: 'flex-start' },
  title: { maxWidth: '100%' },
  name: { ...text('bold', 'medium', Colors.black), lineHeight: 20 },
  all: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  allText: text('bold', 'small', Colors.cadmiumGreen),
});
