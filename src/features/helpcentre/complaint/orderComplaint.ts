// What the customer says about an order as a whole.
import type { UploadFile } from '@/core/api/helpCentre';
import { type IssueData, type OrderIssueOption, TICKET_TYPE, type TicketForm } from '@/core/records/help';
import { watched } from '@/core/state/watched';
import type { Store } from '@/store';
import type { Missing } from '../parts/ProceedBar';
import { hasId } from './itemComplaint';
import {
  addPhoto,
  addressesOf,
  dropFiles,
  isOnItsWay,
  type Photo,
  photosOfTicket,
  removePhoto,
} from './photos';

export const MOST_PHOTOS = 3;

interface OrderAnswer {
  issue: OrderIssueOption | null;
  photos: Photo[];
  description: string;
}

/** `isChange`: it begins with what the ticket says now. */
export function createOrderComplaint(store: Store, form: TicketForm, isChange: boolean) {
  // Just the first raised entry counts. When isChange is false or the ticket has no issue_items,
  // raised is undefined, and the state begins without an issue and without photos.
  const [raised] = (isChange && form.issue_items) || [];
  const state = watched<OrderAnswer>({
    issue: form.issues?.order?.find(hasId(raised?.issue_id)) ?? null,
    photos: photosOfTicket(raised?.image_urls),
    description: (isChange && form.ticket_details?.description) || '',
  });
  // The list that addPhoto and removePhoto work on. It reads state.now at each call, because
  // photos may have been added or removed while an upload was running.
  const photos = {
    get: () => state.now.photos,
    set(photos: Photo[]): void {
      // Has to come before state.set, while state.now still holds the old list to compare with. A
      // photo that merely gains its address keeps its path, so its file stays.
      dropFiles(state.now.photos, photos);
      state.set({ photos });
    },
  };

  return {
    state,
    addPhoto: (file: UploadFile) => addPhoto(store, file, photos),
    removePhoto: (uri: string | undefined) => removePhoto(photos, uri),
    /** Photos and words of an earlier choice are told, too. */
    body: (): IssueData => ({
      order_id: form.order_details?.id ?? 0,
      type: TICKET_TYPE.ORDER,
      help_centre: 1,
      issue_details: { issue_id: state.now.issue?.id ?? 0, images: addressesOf(state.now.photos) },
      description: state.now.description,
    }),
  };
}

/**
 * Names the first gap in the order issue, photo, words, upload. A photo still on its way already
 * counts as a photo, so the wait for it is told last, when the rest is answered.
 */
export function missingInOrder({ issue, photos, description }: OrderAnswer): Missing | undefined {
  if (!issue) return 'issue';
  if (issue.picture_required && photos.length === 0) return 'photo';
  if (issue.text_required && description === '') return 'words';
  return isOnItsWay(photos) ? 'upload' : undefined;
}
