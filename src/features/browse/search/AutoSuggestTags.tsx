// What the customer may have meant: a tapped row is searched for at once.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG_TAVESCO_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { SuggestedSearch } from '@/core/records/browse';
import { Picture } from '@/platform/Picture';
import { Bone } from '../shared/CardsPlaceholder';

const DEFAULT_ICON = `${IMG_TAVESCO_URL}images/search_default.png`;

interface AutoSuggestTagsProps {
  /** Null while they are on their way. */
  data?: SuggestedSearch[] | null;
  onPressed: (tag: SuggestedSearch) => void;
}

export const AutoSuggestTags = memo(function AutoSuggestTags({ data, onPressed }: AutoSuggestTagsProps) {
  if (data === null) {
    return (
      <View style={styles.tags}>
        {[0, 1, 2].map((row) => (
          <View key={row} style={styles.tag}>
            <Bone width={28} height={28} />
            <Bone width="60%" height={16} />
          </View>
        ))}
      </View>
    );
  }
  if (!data?.length) return null;
  return (
    <View style={styles.tags}>
      {data.map((tag) => (
        <Touchable key={tag.title} onPress={() => onPressed(tag)} style={styles.tag}>
          <Picture
            source={tag.icon ? IMG_TAVESCO_URL + tag.icon : DEFAULT_ICON}
            fallback={DEFAULT_ICON}
            fit="contain"
            placeholder={false}
            style={styles.icon}
          />
          <NoScaleText value={tag.title} numberOfLines={1} style={styles.title} />
        </Touchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  tags: { paddingVertical: 4, backgroundColor: Colors.greyLight },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 44, paddingHorizontal: 16 },
  icon: { width: 28, height: 28 },
  title: { flexShrink: 1, ...text('regular', 'regular') },
});
