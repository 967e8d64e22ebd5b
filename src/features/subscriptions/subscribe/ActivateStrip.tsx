import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Foot } from '../shared/Foot';

/** Most prices are there before it; then the button only changes its words. */
const PATIENCE_MS = 250;

interface ActivateStripProps {
  /** What a tap does, and what it costs. */
  text: string;
  /** The price of what was chosen is on the way. */
  isPricing: boolean;
  onPress: () => void;
}

export function ActivateStrip({ text, isPricing, onPress }: ActivateStripProps) {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setSlow, isPricing ? PATIENCE_MS : 0, isPricing);
    return () => clearTimeout(timer);
  }, [isPricing]);
  return (
    <Foot>
      {/* New words are a new button: a finger that is down already doesn't press it. */}
      <Button key={text} text={text} isBusy={isPricing && isSlow} onPress={onPress} style={styles.button} />
    </Foot>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
});
