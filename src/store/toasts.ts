// The global messages: any screen raises one with an action, the overlays above the navigator show it.
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { COMMON_ERROR, SESSION_EXPIRED } from '@/core/config/AppTexts';

export interface SnackBar {
  message: string;
  error?: boolean;
  snackbarStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface SnackBarWithIcon {
  message?: string;
  /** HTML; shown in place of `message`. */
  htmlmsg?: string;
  bgcolor?: string;
  txtcolor?: string;
  /** Milliseconds of each of the three phases. */
  duration?: number;
}

export interface SubscriptionSnackBar {
  head?: string;
  headClr?: string;
  /** HTML */
  htmlmsg?: string;
  bgcolor?: string;
  txtcolor?: string;
  leftBgcolor?: string;
  isfromWhatsappShare?: boolean;
  duration?: number;
}

// A new record each time: that is how a toast sees that it has to start again.
export const commonError = (): SnackBar => ({ message: COMMON_ERROR, error: true });
export const sessionExpired = (): SnackBar => ({ message: SESSION_EXPIRED, error: true });
