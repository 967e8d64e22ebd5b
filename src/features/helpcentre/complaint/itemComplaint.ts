// What the customer says about the products of an order: an answer for each that was ticked. Rows draw from it.
import { fetchItemIssues, type UploadFile } from '@/core/api/helpCentre';
import {
  type IssueData,
  type ItemIssueOption,
  type RaisedIssueItem,
  TICKET_TYPE,
  type TicketForm,
  type TicketOrderItem,
} from '@/core/records/help';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';
import type { Missing } from '../parts/ProceedBar';
import {
  addPhoto,
  addressesOf,
  dropFiles,
  isOnItsWay,
  type Photo,
  photosOfTicket,
  removePhoto,
} from './photos';

export interface Answer {
  /** Packs that are affected. */
  quantity: number;
  /** What can be wrong with this product; null until the service has told it. */
  options: ItemIssueOption[] | null;
  optionsFailed: boolean;
  issue: ItemIssueOption | null;
  subIssue: ItemIssueOption['sub_issues'][number] | null;
  percentage: number | null;
  photos: Photo[];
  /** The customer knows what the weight refund covers, and goes on all the same. */
  goesOn: boolean;
  /** As it came with the ticket that is being changed. */
  isAsRaised: boolean;
}

export type ItemComplaint = ReturnType<typeof createItemComplaint>;

/** A ticket that is changed names an answer without a percentage so, once that answer was touched. */
const NO_PERCENTAGE = -1;

const freshAnswer: Answer = {
  quantity: 1,
  options: null,
  optionsFailed: false,
  issue: null,
  subIssue: null,
  percentage: null,
  photos: [],
  goesOn: false,
  isAsRaised: false,
};

/** `raised` has the products of the ticket that is being changed. */
export function createItemComplaint(
  store: Store,
  orderId: number | string,
  form: TicketForm,
  raised: RaisedIssueItem[] = [],
) {
  const items = form.order_items ?? [];
  const parts = items.flatMap((item) => item.combo_prods ?? []);
  const products = items.flatMap((item) => [item, ...(item.combo_prods ?? [])]);
  const answers = Object.fromEntries(raised.map((entry) => [entry.item_id, answerOf(entry, form)]));
  const state = watched<{ answers: Record<number, Answer | undefined>; showsParts: boolean }>({
    answers,
    // Otherwise nobody would see what they have said about them.
    showsParts: parts.some(({ id }) => answers[id]),
  });

  function put(id: number, answer: Answer | undefined): void {
    const { answers } = state.now;
    dropFiles(answers[id]?.photos, answer?.photos);
    state.set({ answers: { ...answers, [id]: answer } });
  }

  /** Nothing happens to a product that isn't ticked any more. */
  function change(id: number, changes: Partial<Answer>): void {
    const answer = state.now.answers[id];
    if (!answer) return;
    const percentage = answer.isAsRaised ? (answer.percentage ?? NO_PERCENTAGE) : answer.percentage;
    put(id, { ...answer, isAsRaised: false, percentage, ...changes });
  }

  async function loadOptions({ id, prod_id = 0 }: TicketOrderItem): Promise<void> {
    const before = state.now.answers[id];
    if (before?.optionsFailed) put(id, { ...before, optionsFailed: false });
    const { success, data } = await fetchItemIssues(selectAccessToken(store.getState()), prod_id, orderId);
    const answer = state.now.answers[id];
    if (!answer || answer.options) return;
    if (!success || !data) return put(id, { ...answer, optionsFailed: true });
    const entry = answer.isAsRaised && raised.find(({ item_id }) => String(item_id) === String(id));
    put(id, { ...answer, options: data, ...(entry && choiceOf(entry, data)) });
  }

  const photosOf = (id: number) => ({
    get: () => state.now.answers[id]?.photos ?? [],
    set: (photos: Photo[]) => change(id, { photos }),
  });

  for (const product of products) if (answers[product.id]) void loadOptions(product);

  return {
    state,
    loadOptions,
    toggle(item: TicketOrderItem): void {
      const isTicked = state.now.answers[item.id] !== undefined;
      put(item.id, isTicked ? undefined : freshAnswer);
      if (!isTicked) void loadOptions(item);
    },
    setQuantity({ id, quantity: ordered = 1 }: TicketOrderItem, quantity: number): void {
      if (quantity >= 1 && quantity <= ordered) change(id, { quantity });
    },
    /** Another issue asks for an answer of its own. */
    chooseIssue: (id: number, issue: ItemIssueOption) =>
      change(id, { issue, subIssue: null, percentage: null, photos: [], goesOn: false }),
    chooseSubIssue: (id: number, subIssue: Answer['subIssue']) =>
      change(id, { subIssue, percentage: null, photos: [] }),
    choosePercentage: (id: number, percentage: number) => change(id, { percentage }),
    goOn: (id: number) => change(id, { goesOn: true }),
    addPhoto: (id: number, file: UploadFile) => addPhoto(store, file, photosOf(id)),
    removePhoto: (id: number, uri: string | undefined) => removePhoto(photosOf(id), uri),
    toggleParts: () => state.set({ showsParts: !state.now.showsParts }),

    /** The first product, from above, whose answer isn't complete. */
    gap(): { product?: TicketOrderItem; missing: Missing } | undefined {
      const ticked = Object.entries(state.now.answers).filter(([, answer]) => answer);
      if (ticked.length === 0) return { missing: 'product' };
      for (const product of products) {
        const answer = state.now.answers[product.id];
        const missing = answer && missingIn(answer);
        if (missing) return { product, missing };
      }
      return undefined;
    },

    body(): IssueData {
      const ticked = Object.entries(state.now.answers).sort(([one], [other]) => Number(one) - Number(other));
      return {
        order_id: form.order_details?.id ?? Number(orderId),
        type: TICKET_TYPE.ITEM,
        help_centre: 1,
        issue_details: ticked.flatMap(([id, answer]) =>
          answer
            ? {
                item_id: Number(id),
                issue_id: answer.issue?.id ?? null,
                sub_issue_id: answer.subIssue?.id ?? 0,
                images: addressesOf(answer.photos),
                quantity: answer.quantity,
                issue_per: answer.percentage ?? 0,
              }
            : [],
        ),
      };
    },
  };
}

function missingIn({ issue, subIssue, percentage, photos }: Answer): Missing | undefined {
  if (!issue) return 'issue';
  if (issue.sub_issues.length > 0 && !subIssue?.id) return 'subIssue';
  if (issue.ask_percentage_question && !percentage) return 'percentage';
  if (issue.image_required && photos.length === 0) return 'photo';
  return isOnItsWay(photos) ? 'upload' : undefined;
}

/** The issue asks for photos, and all that comes before them is answered. */
export function isPhotoNext({ issue, subIssue, percentage }: Answer): boolean {
  if (!issue?.image_required) return false;
  if (issue.ask_percentage_question) return Boolean(percentage);
  return issue.sub_issues.length === 0 || subIssue !== null;
}

function answerOf(entry: RaisedIssueItem, { issues }: TicketForm): Answer {
  return {
    ...freshAnswer,
    quantity: entry.quantity ?? 1,
    percentage: entry.refund_quality_per || null,
    photos: photosOfTicket(entry.image_urls),
    isAsRaised: true,
    ...choiceOf(entry, issues?.item),
  };
}

function choiceOf({ issue_id, sub_issue_id }: RaisedIssueItem, options: ItemIssueOption[] = []) {
  const issue = options.find(hasId(issue_id)) ?? null;
  return { issue, subIssue: issue?.sub_issues.find(hasId(sub_issue_id)) ?? null };
}

/** Ids come as numbers and as text. */
export const hasId =
  (id: number | string | undefined) =>
  (record: { id: number }): boolean =>
    String(record.id) === String(id);
