// The questions about the last order, card by card. Each answer leaves at once, and the next card waits for none.
import type { OrderRatingBody, PartnerRatingCard, RatingCard, RatingData } from '@/core/records/order';
import { watched } from '@/core/state/watched';
import { type Store, selectCommonConstant } from '@/store';
import { sendRating } from '../sendRating';

export interface RatingHost {
  /** The last card is answered. */
  closeRating: () => void;
  /** After the best rating for the partner. */
  inappRating: () => void;
}

export type RatingVisit = ReturnType<typeof createRatingVisit>;

const PRODUCTS_ON_PAGE = 3;
/** So long a choice can be seen before the next card comes; a hasty second tap doesn't reach that one. */
const PAUSE_MS = 300;
/** So many cards the best rating passes over: what follows then is the store's own question. */
const SHORTCUT = 5;

const NO_ANSWERS = {
  /** The first product of the page that shows. */
  pageStart: 0,
  /** The chosen option, by product. */
  products: {} as Record<number, number>,
  star: null as string | null,
  /** The place of the chosen option, by question. */
  questions: {} as Record<number, number>,
  issues: [] as (number | string)[],
  comment: '',
  error: null as string | null,
  overall: null as number | string | null,
};

export function createRatingVisit(store: Store, data: RatingData, orderId: number, host: RatingHost) {
  const cards = data.Rating_list ?? [];
  const state = watched({ cardIndex: firstFrom(0), ...NO_ANSWERS });
  /** For the partner. */
  let lastStar: string | null = null;
  let isPausing = false;
  if (state.now.cardIndex === cards.length) pause(end);

  /** The card that shows, if it is of this kind and still waits for an answer. */
  function waiting<Kind extends RatingCard['popup_name']>(kind: Kind) {
    const card = cards[state.now.cardIndex];
    return !isPausing && card?.popup_name === kind ? (card as CardOf<Kind>) : undefined;
  }

  /** Whoever can neither answer a card nor close it would be held by it. */
  function firstFrom(index: number): number {
    const rest = cards.slice(index).findIndex((one) => one.cancel_button || canBeAnswered(one));
    return rest < 0 ? cards.length : index + rest;
  }

  function post(answer: Partial<OrderRatingBody>, product_skipped = false): void {
    const nothing = { product: null, partner: null, overall: null };
    sendRating(store, { order_id: orderId, ...nothing, ...answer, product_skipped });
  }

  function pause(then: () => void): void {
    isPausing = true;
    setTimeout(() => {
      isPausing = false;
      then();
    }, PAUSE_MS);
  }

  function moveOn(by = 1): void {
    if (waiting('partner')) lastStar = state.now.star;
    pause(() => {
      const cardIndex = firstFrom(state.now.cardIndex + by);
      if (cardIndex < cards.length) state.set({ ...NO_ANSWERS, cardIndex });
      else end();
    });
  }

  function end(): void {
    host.closeRating();
    if (isBest(lastStar) && data.playstore_redirection) host.inappRating();
  }

  function partnerAnswer({ questions = [] }: PartnerRatingCard, issues: Partner['issues'] = null) {
    const saysYes = (id: number) => {
      const question = questions.find((one) => one.id === id);
      return question?.options[state.now.questions[id] ?? -1] === 'Yes' ? 1 : 0;
    };
    const answers = { on_time_delivery: saysYes(0), doorstep_delivery: saysYes(1) } as const;
    return { partner: { rating: state.now.star, ...answers, issues } };
  }

  /** All on one card: the last answer sends it. */
  function finishOneCard(card: PartnerRatingCard): void {
    const { star, questions: answers } = state.now;
    const isOpen = card.questions?.some(({ id }) => answers[id] === undefined);
    if (!card.one_card_view || !star || isOpen) return;
    post(partnerAnswer(card));
    moveOn();
  }

  function submitIssues(card: PartnerRatingCard): void {
    const { issues, comment } = state.now;
    const hasNoWords = issues.some(isFreeText) && !comment;
    if (issues.length === 0 || hasNoWords) {
      const { rating_err_msg } = selectCommonConstant(store.getState());
      const error = hasNoWords ? card.comment_error : card.issue_selection_error;
      state.set({ error: error || rating_err_msg || 'Please fill the issue' });
      return;
    }
    const said = issues.map((id) => ({ id, value: isFreeText(id) ? comment : (1 as const) }));
    post(partnerAnswer(card, said));
    moveOn();
  }

  return {
    cards,
    state,

    skip(): void {
      const partner = waiting('partner');
      if (isPausing) return;
      if (waiting('product')) post({}, true);
      if (partner) post(partnerAnswer(partner), true);
      if (waiting('overall')) post({ overall: { rating: state.now.overall ?? 0 } }, true);
      moveOn();
    },

    rateProduct(id: number, rating: number): void {
      const card = waiting('product');
      if (!card || state.now.products[id] === rating) return;
      const products = { ...state.now.products, [id]: rating };
      state.set({ products });
      post({ product: [{ id, rating }] });
      const rated = Object.keys(products).length;
      const pageStart = state.now.pageStart + PRODUCTS_ON_PAGE;
      if (rated === card.questions.length) moveOn();
      else if (rated >= pageStart && pageStart < card.questions.length) pause(() => state.set({ pageStart }));
    },

    rateStar(star: string): void {
      const card = waiting('partner');
      if (!card) return;
      state.set({ star });
      finishOneCard(card);
    },

    answerQuestion(id: number, option: number): void {
      const card = waiting('partner');
      if (!card) return;
      state.set({ questions: { ...state.now.questions, [id]: option } });
      finishOneCard(card);
    },

    toggleIssue(id: number | string): void {
      const { issues, comment } = state.now;
      const isChosen = issues.includes(id);
      state.set({
        issues: isChosen ? issues.filter((one) => one !== id) : [...issues, id],
        comment: isFreeText(id) ? '' : comment,
        ...((!isChosen || isFreeText(id)) && { error: null }),
      });
    },

    setComment(comment: string): void {
      state.set({ comment, error: null });
    },

    submit(): void {
      const card = waiting('partner');
      const { star } = state.now;
      if (!card || !star) return;
      if (asksForIssues(card, star)) {
        submitIssues(card);
        return;
      }
      post(partnerAnswer(card));
      const { ProductRatingVisibility: hasReviewed } = store.getState().appReducer;
      const leadsToReview = isBest(star) && data.playstore_redirection && !hasReviewed;
      if (leadsToReview) post(partnerAnswer(card), true);
      moveOn(leadsToReview ? SHORTCUT : 1);
    },

    rateOverall(overall: number | string): void {
      if (!waiting('overall') || overall === 0 || overall === state.now.overall) return;
      state.set({ overall });
      post({ overall: { rating: overall } });
      moveOn();
    },
  };
}

type CardOf<Kind extends RatingCard['popup_name']> = Extract<RatingCard, { popup_name: Kind }>;
type Partner = NonNullable<OrderRatingBody['partner']>;

export function canBeAnswered(card: RatingCard): boolean {
  if (!card.can_show || !card.rating?.length) return false;
  if (card.popup_name === 'product') return card.questions?.length > 0;
  return card.popup_name === 'partner' || card.popup_name === 'overall';
}

/** After few stars, the customer is asked what went wrong. */
export function asksForIssues(
  { redirect_issues_rating = 0 }: PartnerRatingCard,
  star: string | null,
): boolean {
  return star !== null && Number.parseInt(star, 10) <= redirect_issues_rating;
}

/** The issue that the customer tells in own words. */
export const isFreeText = (id: number | string): boolean => Number.parseInt(String(id), 10) === 6;

const isBest = (star: string | null): boolean => Number.parseInt(star ?? '', 10) === 5;
