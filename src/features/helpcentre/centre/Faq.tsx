// What everybody asks. Guests get here in place of the help centre.
import { useEffect, useState } from 'react';
import { type ListRenderItem, StyleSheet, View } from 'react-native';
import { List } from '@/components/lists/List';
import { inProgress } from '@/components/overlays/inProgress';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { fetchFaq, fetchPrivateFaq } from '@/core/api/helpCentre';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import type { FaqList } from '@/core/records/help';
import { selectAccessToken, useAppStore } from '@/store';
import { look } from '../parts/look';
import { Question } from './Question';

type Entry = NonNullable<FaqList['faq']>[number];

export function Faq({ navigation }: ScreenProps<'Faq'>) {
  const store = useAppStore();
  const [questions, setQuestions] = useState<Entry[] | undefined>([]);

  useEffect(() => {
    const accessToken = selectAccessToken(store.getState());
    const asked = accessToken ? fetchPrivateFaq(accessToken) : fetchFaq();
    inProgress(store, asked).then(({ success, faq }) => {
      if (success) setQuestions(faq);
    });
  }, [store]);

  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="FAQs" changeStyle />
      {questions && (
        <List
          data={questions}
          keyExtractor={keyOf}
          renderItem={renderItem}
          ListHeaderComponent={Heading}
          contentContainerStyle={styles.list}
        />
      )}
    </View>
  );
}

function Heading() {
  return (
    <View style={look.line}>
      <NoScaleText value="Frequently Asked Questions" role="heading" aria-level={2} style={styles.heading} />
    </View>
  );
}

const keyOf = ({ id }: Entry) => String(id);
const renderItem: ListRenderItem<Entry> = ({ item, index }) => <Row entry={item} startsOpen={index === 0} />;

function Row({ entry, startsOpen }: { entry: Entry; startsOpen: boolean }) {
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <View style={look.line}>
      <Question {...entry} isOpen={isOpen} onPress={() => setOpen(!isOpen)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  list: { paddingHorizontal: 16, paddingBottom: 80 },
  heading: { ...look.heading, paddingVertical: 12 },
});
