// The parts of a category, side by side. The chosen one stays in sight, with the one before it.
import { memo, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { CATEGORY_IMG_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { SubCategory } from '@/core/records/browse';
import * as Animated from '@/platform/animated';
import { Gradient } from '@/platform/Gradient';
import { Bone } from '../shared/CardsPlaceholder';
import { isSame } from './ids';

interface SubCategoriesProps {
  /** Missing while the service hasn't told them. */
  all?: SubCategory[];
  selected?: SubCategory;
  select: (subCategory: SubCategory) => void;
}

export const SubCategories = memo(function SubCategories({ all, selected, select }: SubCategoriesProps) {
  const strip = useRef<ScrollView>(null);
  const index = all?.findIndex(({ id }) => isSame(id, selected?.id)) ?? 0;
  const showSelected = () => strip.current?.scrollTo({ x: CHIP * Math.max(0, index - 1) });
  useEffect(showSelected, [index]);

  if (!all) return <Waiting />;
  if (all.length === 0) return null;
  return (
    <View style={styles.place}>
      <ScrollView
        ref={strip}
        horizontal
        scrollEnabled={all.length > 4}
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={showSelected}
        contentContainerStyle={styles.chips}
      >
        {all.map((subCategory, place) => (
          <Chip
            key={subCategory.id}
            subCategory={subCategory}
            isSelected={place === index}
            onPress={() => select(subCategory)}
          />
        ))}
      </ScrollView>
    </View>
  );
});

interface ChipProps {
  subCategory: SubCategory;
  isSelected: boolean;
  onPress: () => void;
}

function Chip({ subCategory: { name, filter_chip_image }, isSelected, onPress }: ChipProps) {
  const picture = <Drawing source={CATEGORY_IMG_URL + filter_chip_image} style={styles.picture} />;
  return (
    <Touchable onPress={onPress} aria-pressed={isSelected} style={styles.chip}>
      <Gradient colors={isSelected ? CHOSEN : OTHERS} style={styles.block}>
        {isSelected ? <Lifted>{picture}</Lifted> : picture}
      </Gradient>
      <NoScaleText value={name} numberOfLines={2} style={[styles.name, isSelected && styles.chosenName]} />
      {isSelected && <View style={styles.bar} />}
    </Touchable>
  );
}

/** Comes a little nearer when it is chosen. */
function Lifted({ children }: { children: React.ReactNode }) {
  const [lift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const rise = Animated.timing(lift, { toValue: 1, duration: 250 });
    rise.start();
    return () => rise.stop();
  }, [lift]);
  const along = (outputRange: number[]) => lift.interpolate({ inputRange: [0, 1], outputRange });
  return (
    <Animated.View style={{ transform: [{ translateY: along([0, -2.5]) }, { scale: along([1, 1.09]) }] }}>
      {children}
    </Animated.View>
  );
}

function Waiting() {
  return (
    <View style={[styles.place, styles.waiting]}>
      {[0, 1, 2, 3].map((chip) => (
        <View key={chip} style={styles.chip}>
          <Bone height={46} width={56} />
          <Bone height={12} width={48} />
        </View>
      ))}
    </View>
  );
}

const CHIP = 74;
const CHOSEN = [Colors.greenBackGround2, Colors.lightGreen] as const;
const OTHERS = [Colors.whiteSeven, Colors.whiteSix] as const;

const styles = StyleSheet.create({
  place: { height: 94, borderBottomWidth: 1, borderColor: Colors.whiteSeven, backgroundColor: Colors.white },
  waiting: { flexDirection: 'row', paddingHorizontal: 8 },
  chips: { paddingHorizontal: 8 },
  chip: { width: CHIP, paddingTop: 8, alignItems: 'center', gap: 4 },
  block: { width: 56, height: 46, borderRadius: 6, alignItems: 'center' },
  picture: { width: 46, height: 46 },
  name: {
    paddingHorizontal: 2,
    textAlign: 'center',
    ...text('regular', 'small', Colors.warmGrey),
    lineHeight: 14,
  },
  chosenName: { fontFamily: FontFamily.bold, color: Colors.cadmiumGreen },
  bar: {
    position: 'absolute',
    top: 91,
    width: 68,
    height: 2,
    borderRadius: 1,
    backgroundColor: Colors.frogGreen,
  },
});
