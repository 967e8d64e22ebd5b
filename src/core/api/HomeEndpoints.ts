/** What Home's first page asks: it comes without all the other paths. */
export const HomeEndpoints = {
  feedApiEndPoint: 'kelvo/feed/v10/',
  searcFeedIdEp: 'kelvo/products/mini/feed/search/page/v1/',
  flashDealShareDataEP: 'myorders/consumer/share/messages/v1/',
  productInfoEP: 'kelvo/products/membership/exausted/v6',
} as const;
