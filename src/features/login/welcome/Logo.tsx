import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NetWorkLoggerModal } from '@/components/testers/NetWorkLoggerModal';
import { TestersDoor } from '@/components/testers/TestersDoor';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IS_TEST_MODE_ON } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';

/** The shop's name on the first page; for testers also the way to their network log. */
export function Logo() {
  const [showNetworkLogs, setShowNetworkLogs] = useState(false);
  return (
    <>
      <TestersDoor onPress={() => setShowNetworkLogs(true)} style={styles.logo}>
        <Icon name="leaf" size={22} color={Colors.frogGreen} />
        <NoScaleText value="Kelvo" style={styles.name} />
      </TestersDoor>
      <NetWorkLoggerModal
        visible={showNetworkLogs && IS_TEST_MODE_ON}
        onClose={() => setShowNetworkLogs(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  logo: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  name: text('bold', 'large', Colors.cadmiumGreen),
});
