// Terms and conditions: our own, or those that the opener names.
import { StyleSheet, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { LoadedPage } from '@/components/pages/LoadedPage';
import { TERMS_AND_CONDITION_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import { mayOpen } from '@/platform/schemes';
import { selectCommonConstant, useAppSelector } from '@/store';

/**
 * Shows one web page under a header, with the same title for the header and for the page's label.
 */
export function TermsAndConditionsComponent({ navigation, route }: ScreenProps<'Tnc'>) {
  const title = useAppSelector((state) => selectCommonConstant(state).Tnc) || 'Terms and Conditions';
  const { isFromRefer, url = '' } = route.params ?? {};
  // A url among the params counts only together with isFromRefer; otherwise it is ignored and our
  // own terms are shown.
  const address = isFromRefer ? url : TERMS_AND_CONDITION_URL;
  // mayOpen is asked before the page is created. If it refuses the address, just the header is
  // left.
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName={title} changeStyle />
      {mayOpen(address) && <LoadedPage address={address} label={title} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });
