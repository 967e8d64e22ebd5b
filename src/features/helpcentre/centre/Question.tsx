// A question whose answer folds out below it.
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CardButton, TouchableCard } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { look } from '../parts/look';

interface QuestionProps {
  question?: string;
  answer?: string;
  /**
   * Held by the caller, not here, which lets OtherIssue close one question when another opens.
   */
  isOpen: boolean;
  onPress: () => void;
  /** Below the open answer. */
  children?: ReactNode;
}

/**
 * The answer and the children exist only while the question is open. Folding it in unmounts them,
 * so any state they hold is gone when it opens again.
 */
export function Question({ question, answer, isOpen, onPress, children }: QuestionProps) {
  return (
    <TouchableCard onPress={onPress}>
      <CardButton aria-expanded={isOpen} style={styles.question}>
        <NoScaleText value={question} style={[look.text, styles.words, isOpen && styles.open]} />
        <Icon name={isOpen ? 'up' : 'down'} size={22} color={Colors.warmGrey} />
      </CardButton>
      {isOpen && (
        <>
          <NoScaleText value={answer} style={[look.text, styles.answer]} />
          {children}
        </>
      )}
    </TouchableCard>
  );
}

/**
 * The medium font of an open question comes last in the style list, so it wins over the font of
 * look.text.
 */
const styles = StyleSheet.create({
  question: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  words: { flex: 1 },
  open: { fontFamily: FontFamily.medium },
  answer: { paddingBottom: 16, color: Colors.greyishBrownFive },
});
