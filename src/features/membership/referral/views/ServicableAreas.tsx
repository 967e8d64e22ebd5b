// Where the customer's friends can order.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedRule } from '@/components/marks/DashedRule';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import type { ReferHomeInfo } from '@/core/records/referral';

export function ServicableAreas({ info }: { info: ReferHomeInfo }) {
  const { city_text, city_subtext, city_list = [] } = info;
  return (
    <View style={styles.box}>
      <NoScaleText value={city_text} style={styles.title} />
      <NoScaleText value={city_subtext} style={styles.subtitle} />
      <DashedRule style={styles.rule} />
      <View style={styles.cities}>
        {city_list.map((city) => (
          <Touchable
            key={city.id}
            testID="citiesClickedLabel"
            onPress={() => navigate('WeDeliver', { city })}
            style={styles.city}
          >
            <NoScaleText value={String(city.name)} style={styles.name} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 18,
    paddingTop: 16,
    paddingHorizontal: 14,
    paddingBottom: 4,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.greyborder1,
    backgroundColor: Colors.white,
  },
  title: text('bold', 'regular'),
  subtitle: { marginTop: 4, ...text('regular', 'small', Colors.greyBlack) },
  rule: { marginTop: 12 },
  cities: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 4 },
  city: { width: '33.3%', minHeight: 44, justifyContent: 'center' },
  name: paragraph('medium', 'small', Colors.cadmiumGreen),
});
