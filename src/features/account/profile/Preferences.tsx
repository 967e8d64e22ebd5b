// How the orders are handed over.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { DashedRule } from '@/components/marks/DashedRule';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG } from '@/core/config/AppUrls';
import { ORDER_SUCCESS_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { Picture } from '@/platform/Picture';
import { selectAccessToken, useAppSelector } from '@/store';
import { chosenPreferences } from './chosenPreferences';
import { EditButton } from './EditButton';
import { loadPreferences, openEditor, type ProfileVisit } from './ProfileVisit';
import { Section } from './Section';

export function Preferences({ visit }: { visit: ProfileVisit }) {
  const { preferences, preferencesFailed } = useWatched(visit.state, (now) => now);
  // Read before the first return, since React needs its hooks to run in the same order on each
  // render.
  const isSignedIn = Boolean(useAppSelector(selectAccessToken));
  // loadPreferences does nothing without a token, so for a guest `preferences` would stay null and
  // the placeholder would never go.
  if (!isSignedIn) return null;
  // A failure shows here only while nothing has been loaded; if a later load fails, the earlier
  // preferences stay on the page. Trying again clears preferencesFailed first, which brings the
  // placeholder back until the answer. A successful answer without preferences is stored as {},
  // which is truthy and passes on.
  if (!preferences) {
    return preferencesFailed ? (
      <Section title="Delivery preferences">
        <Button outlined text="Try again" onPress={() => void loadPreferences(visit)} style={styles.again} />
      </Section>
    ) : (
      <SkeltonComponent height={140} style={styles.placeholder} />
    );
  }

  const chosen = chosenPreferences(preferences);
  // This heading is the section's; each row's own is renamed `title` below to keep the two apart.
  const { heading, new_pref_image } = preferences;
  // With nothing chosen, the edit button goes along with the section.
  if (chosen.length === 0) return null;
  return (
    <Section
      title={heading}
      aside={
        <>
          {new_pref_image ? (
            <Picture source={IMG + new_pref_image} placeholder={false} label="New" style={styles.badge} />
          ) : null}
          <EditButton label="Change delivery preferences" onPress={() => openEditor(visit)} />
        </>
      }
    >
      {chosen.map(({ icon, heading: title, desc }, index) => (
        <View key={index}>
          {index > 0 && <DashedRule />}
          <View style={styles.row}>
            <Picture source={ORDER_SUCCESS_URL + icon} placeholder={false} style={styles.icon} />
            <View style={styles.texts}>
              {title ? <NoScaleText value={title} style={styles.title} /> : null}
              {desc ? <NoScaleText value={desc} style={styles.text} /> : null}
            </View>
          </View>
        </View>
      ))}
    </Section>
  );
}

/**
 * `texts` takes the width that the 20-wide icon leaves, so long descriptions wrap beside it.
 */
const styles = StyleSheet.create({
  placeholder: { borderRadius: 16 },
  again: { alignSelf: 'center', marginVertical: 16 },
  badge: { width: 43, height: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 14 },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 2 },
  title: { ...text('bold', 'regular'), lineHeight: 18 },
  text: paragraph('regular', 'small', Colors.greyishBrownFive),
});
