// The row for the number looks the same on the first page and in its sheet, and the button also below the code.
import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';

export const stepStyles = StyleSheet.create({
  title: paragraph('bold', 'medium'),
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    marginTop: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.veryLightBlack,
  },
  prefix: text('bold', 'medium'),
  separator: { width: 1, height: 24, marginHorizontal: 12, backgroundColor: Colors.veryLightBlack },
  button: {
    height: 48,
    marginTop: 12,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.whiteSearchAddress,
  },
  ready: { backgroundColor: Colors.midgreen },
  buttonText: text('bold', 'medium', Colors.white),
});
