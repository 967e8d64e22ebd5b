import { Dialog, type DialogProps } from './Dialog';
import { closeLayer, putLayer } from './layers';

let count = 0;

/**
 * Asks or tells something above everything else; buttons as in
 * `showDialog({ title: 'Oops!', message, buttons: [{ text: 'Cancel' }, { text: 'Try again', onPress: retry }] })`.
 * Back and Escape close it without a choice, unless `mustAnswer`.
 */
export function showDialog(dialog: Omit<DialogProps, 'close'> & { mustAnswer?: boolean }): void {
  count += 1;
  const id = `dialog ${count}`;
  const close = () => closeLayer(id);
  putLayer({
    id,
    floor: 'dialog',
    placement: 'center',
    label: dialog.title || dialog.message || '',
    onClose: dialog.mustAnswer ? undefined : close,
    content: <Dialog {...dialog} close={close} />,
  });
}
