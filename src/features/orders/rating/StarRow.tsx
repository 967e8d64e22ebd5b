// Stars from one to five. The chosen one has a face, those below it are filled.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Colors } from '@/core/look/Colors';
import { Icon } from '@/platform/Icon';

interface StarRowProps {
  values: string[];
  chosen: string | null;
  onPress: (value: string) => void;
}

const faces = ['sad', 'sad', 'calm', 'glad', 'glad'] as const;

export function StarRow({ values, chosen, onPress }: StarRowProps) {
  const place = chosen === null ? -1 : values.indexOf(chosen);
  return (
    <View style={styles.row}>
      {values.map((value, index) => {
        const face = index === place ? faces[Number.parseInt(value, 10) - 1] : undefined;
        return (
          <Touchable
            key={value}
            accessibilityLabel={`${value} ${value === '1' ? 'star' : 'stars'}`}
            aria-pressed={index === place}
            onPress={() => onPress(value)}
            style={styles.star}
          >
            <Icon
              name={index <= place ? 'starFilled' : 'star'}
              size={index === place ? 48 : 36}
              strokeWidth={1.5}
              color={index <= place ? Colors.yellowRating : Colors.greyishBrownFive}
            />
            {face && (
              <View style={styles.face}>
                <Icon name={face} size={28} color={Colors.black6} />
              </View>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center' },
  face: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
