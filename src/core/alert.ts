// A message that waits for the customer's OK, from code that draws nothing. What draws it says so at the start.
type Alert = (message: string, onOk?: () => void) => void;

let show: Alert = () => {};

export function drawAlertsWith(draw: Alert): void {
  show = draw;
}

export function showAlert(message: string, onOk?: () => void): void {
  show(message, onOk);
}
