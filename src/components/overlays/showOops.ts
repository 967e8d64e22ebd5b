import { COMMON_ERROR } from '@/core/config/AppTexts';
import type { AnswerError } from '@/core/records/answer';
import { type Store, selectCommonConstant } from '@/store';
import { showDialog } from './index';

/** Something has failed: the service's own words, if it has any. What follows the OK can't be passed over. */
export function showOops({ getState }: Store, error?: AnswerError, onOk?: () => void, title = 'Oops!'): void {
  const message = error?.message || selectCommonConstant(getState()).oopsErrorText || COMMON_ERROR;
  const buttons = [{ text: 'OK', onPress: onOk }];
  showDialog({ title, message, buttons, mustAnswer: onOk !== undefined });
}
