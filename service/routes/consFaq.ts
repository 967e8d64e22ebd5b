import type { FaqList } from '../../src/core/records/help.ts';
import type { Handlers } from '../api.ts';
import { customerFaq, faq } from '../world/help/issues.ts';

export const handlers: Handlers = {
  'GET cons/faq/faqs/v1/': () => ({ faq }) satisfies FaqList,
  'GET cons/faq/faqs/v2/': ({ customer }) => ({ faq: customer ? customerFaq : faq }) satisfies FaqList,
};
