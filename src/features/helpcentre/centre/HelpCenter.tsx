// Where every complaint begins: the last order, the last ticket, and all else that somebody may ask.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Boundary } from '@/components/pages/Boundary';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { useComeBack } from '@/components/pages/useComeBack';
import type { ScreenProps } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { selectAccessToken, useAppStore } from '@/store';
import { createCaseUpdates } from '../caseUpdates';
import { openFreshHelpCentre } from '../openFreshHelpCentre';
import { CallbackPopup } from '../parts/CallbackPopup';
import { look } from '../parts/look';
import { Placeholders } from '../parts/Placeholders';
import { createHelpCenterVisit } from './HelpCenterVisit';
import { HelpWidget } from './HelpWidget';
import { createIssueTaps } from './issueTaps';
import { MailPopup } from './MailPopup';

export function HelpCenter({ navigation }: ScreenProps<'HelpCenter'>) {
  const store = useAppStore();
  const [isGuest] = useState(() => !selectAccessToken(store.getState()));
  // Everything here is about somebody's own orders; guests have the questions that all ask.
  useEffect(() => {
    if (isGuest) navigation.replace('Faq');
  }, [isGuest, navigation]);
  return isGuest ? null : <Dashboard navigation={navigation} />;
}

function Dashboard({ navigation }: Pick<ScreenProps<'HelpCenter'>, 'navigation'>) {
  const store = useAppStore();
  const [{ visit, taps, updates }] = useState(() => {
    const visit = createHelpCenterVisit(store);
    const updates = createCaseUpdates(store, navigation, visit.load);
    return { visit, taps: createIssueTaps(store), updates };
  });
  const { isLoading, own, others } = useWatched(visit.state, (now) => now);

  useFocusEffect(
    useCallback(() => {
      void visit.load();
      return () => {
        visit.drop();
        taps.drop();
      };
    }, [visit, taps]),
  );
  useComeBack(visit.refresh);
  useEffect(() => updates.end, [updates]);

  return (
    <View style={look.screen}>
      <CommonHeader navigation={navigation} screenName="Help Center" changeStyle />
      {isLoading ? (
        <Placeholders />
      ) : (
        <ScrollView contentContainerStyle={look.page}>
          {[...own, ...others].map((widget, index) => (
            <Boundary key={index} store={store} of={widget}>
              <HelpWidget widget={widget} taps={taps} updates={updates} />
            </Boundary>
          ))}
        </ScrollView>
      )}
      <MailPopup taps={taps} />
      <CallbackPopup updates={updates} onButton={openFreshHelpCentre} />
    </View>
  );
}
