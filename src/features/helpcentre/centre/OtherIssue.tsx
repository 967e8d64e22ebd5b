// The answers on one topic. Whoever isn't helped by them gets to support from there.
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { useAskedOnce } from '@/components/pages/useAskedOnce';
import { fetchHelpCenterFaqs } from '@/core/api/helpCentre';
import { navigate, type ScreenProps } from '@/core/navigation';
import { look } from '../parts/look';
import { Placeholders } from '../parts/Placeholders';
import { ActionButton } from './ActionButton';
import { IssueTable } from './IssueTable';
import { Question } from './Question';

export function OtherIssue({ navigation, route }: ScreenProps<'OtherIssue'>) {
  // The issue comes whole with the route, so the header has its title before any answer is there.
  const { title, issue_type = '' } = route.params.issue;
  const page = useAskedOnce((accessToken) => fetchHelpCenterFaqs({ accessToken, caseType: issue_type }));
  // The index of the open question, or undefined when all are closed. One number means that at
  // most one is open: with 0 open, a tap on 2 closes 0 and opens 2, and a second tap on 2 sets
  // undefined.
  const [open, setOpen] = useState<number>();

  // Placeholders stand in until the page is there. The table needs both is_list and the list
  // itself. Each question offers at most two actions, which show only while it is open, since
  // Question draws its children with the answer. An action takes two ids to RaiseIssue: the case
  // type, which is the same for the whole page, and the id of the question it stands under.
  return (
    <View style={look.screen}>
      <CommonHeader navigation={navigation} screenName={title} changeStyle />
      {page ? (
        <ScrollView contentContainerStyle={look.page}>
          {page.is_list && page.list && <IssueTable table={page.list} />}
          <View style={[look.card, styles.questions]}>
            {page.faqs?.map(({ id, question, answer, actions = [] }, index) => (
              <Fragment key={id}>
                {index > 0 && <View style={look.line} />}
                <Question
                  question={question}
                  answer={answer}
                  isOpen={index === open}
                  onPress={() => setOpen(index === open ? undefined : index)}
                >
                  {actions.length > 0 && (
                    <View style={styles.actions}>
                      {actions.slice(0, 2).map((action) => (
                        <ActionButton
                          key={action.id}
                          action={action}
                          onPress={() =>
                            navigate('RaiseIssue', {
                              selectedissue: action,
                              caseTypeId: page.case_details?.id,
                              caseConfigItemId: id,
                            })
                          }
                        />
                      ))}
                    </View>
                  )}
                </Question>
              </Fragment>
            ))}
          </View>
        </ScrollView>
      ) : (
        <Placeholders />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  questions: { paddingVertical: 4 },
  actions: { flexDirection: 'row', gap: 12, paddingBottom: 16 },
});
