/*
 * Draws a card in an overlay, with the headline on a coloured band, the text and one button, and
 * keeps no state of its own: the parent supplies the wording and decides when the card goes.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Overlay } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { ProductSubscriptionInfo } from '@/core/records/subscription';

interface UnservicablePopUpProps {
  /**
   * Can't be null here: fetchProduct puts NOWHERE in its place when a product is unservicable and
   * the answer brings no message.
   */
  message: NonNullable<ProductSubscriptionInfo['message']>;
  goBack: () => void;
}

/** Nobody delivers there. Its button is the only way out. */
export function UnservicablePopUp({ message, goBack }: UnservicablePopUpProps) {
  return (
    <Overlay label={message.headerText || 'Not available'}>
      <View style={styles.card}>
        <View style={styles.band}>
          <NoScaleText value={message.headerText} style={styles.heading} />
        </View>
        <NoScaleText value={message.text} style={styles.text} />
        <Button text={message.btnText || 'Go Back'} onPress={goBack} style={styles.button} />
      </View>
    </Overlay>
  );
}

/**
 * The band has square corners, so overflow must stay hidden for the card's rounding to show at the
 * top. The width is 90% up to 400: a parent 500 wide would give 450, and gets 400.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '90%',
    maxWidth: 400,
    borderRadius: 16,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  band: { paddingHorizontal: 20, paddingVertical: 18, backgroundColor: Colors.cadmiumGreen },
  heading: text('medium', 'medium', Colors.white),
  text: { margin: 20, ...paragraph('regular', 'medium', Colors.greyishBrownFive) },
  button: { marginHorizontal: 20, marginBottom: 20 },
});
