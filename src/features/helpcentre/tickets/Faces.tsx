/*
 * Draws the faces of a rating as a radio group and reports the one that is tapped. It keeps no
 * choice of its own: the owner passes `value` back in, and the face with an equal value counts as
 * chosen. The ticket's panel and the feedback sheet both use it, which keeps their faces alike.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Picture } from '@/platform/Picture';
import { look } from '../parts/look';
import type { Face } from './TicketDetailsVisit';

interface FacesProps {
  faces?: Face[];
  value: number;
  onChoose: (face: Face) => void;
  disabled?: boolean;
}

/** From bad to great. */
export function Faces({ faces = [], value, onChoose, disabled }: FacesProps) {
  return (
    <View role="radiogroup" style={styles.row}>
      {faces.map((face) => {
        // A value that no face has leaves all of them unchosen; the panel passes 0 for a ticket
        // without a rating.
        const isChosen = face.value === value;
        const picture = isChosen ? face.selected_icon : face.icon;
        return (
          <Touchable
            key={face.value}
            role="radio"
            aria-checked={isChosen}
            accessibilityLabel={face.label}
            disabled={disabled}
            hitSlop={8}
            onPress={() => onChoose(face)}
            style={styles.face}
          >
            {picture ? <Picture source={picture} placeholder={false} style={styles.picture} /> : null}
            <NoScaleText value={face.label} style={look.note} />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The gap of 27 is wider than the 8 + 8 by which two neighbours' touch areas reach out, so these
 * don't overlap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 27 },
  face: { minWidth: 48, alignItems: 'center', gap: 6 },
  picture: { width: 35, height: 35 },
});
