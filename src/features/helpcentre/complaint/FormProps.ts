import type { IssueData, TicketForm } from '@/core/records/help';
import type { TicketScreen } from './TicketVisit';

/** What the screen gives to either form. */
export interface FormProps {
  navigation: TicketScreen;
  orderId: number | string;
  form: TicketForm;
  /** A ticket is being changed: the form begins with what it says. */
  isChange: boolean;
  isSending: boolean;
  onSubmit: (complaint: IssueData) => void;
}
