// Products that come by themselves.
import type { SubscribableProducts } from '../records/browse';
import type {
  ActivatedSubscription,
  ActivateSubscriptionBody,
  DeleteSubscriptionBody,
  PauseInfo,
  PauseSubscriptionBody,
  ProductSubscriptionInfo,
  QuantityUpdateBody,
  RechargeStrip,
  SubscriptionAnswer,
  SubscriptionList,
  SubscriptionTypeInfo,
  SubscriptionTypeRequest,
} from '../records/subscription';
import { ApiEndpoints } from './ApiEndpoints';
import { ask, get, post } from './call';
import type { Id, Token } from './types';

interface Subscriber {
  userAccessToken?: Token;
}

export const subscriptionRecommendList = ({ userAccessToken, pg }: Subscriber & { pg: number }) =>
  get<{ data: SubscribableProducts }>(ApiEndpoints.subscriptionRecommend, userAccessToken, { page: pg });

export const subscribeProdNewGet = ({ userAccessToken, prodId }: Subscriber & { prodId: Id }) =>
  get<ProductSubscriptionInfo>(ApiEndpoints.productSubscriptionGet, userAccessToken, { prod_id: prodId });

/** Works out the chosen plan; the answer names the item that `activateSubscriptionApi` then starts. */
export const subscribeProdNewPost = ({
  userAccessToken,
  params,
}: Subscriber & { params: SubscriptionTypeRequest }) =>
  ask<SubscriptionTypeInfo>(ApiEndpoints.productSubscriptionPostNew, userAccessToken, params);

export const activateSubscriptionApi = ({
  userAccessToken,
  params,
}: Subscriber & { params: ActivateSubscriptionBody }) =>
  post<ActivatedSubscription>(ApiEndpoints.activateSubscription, userAccessToken, params);

export const mySubscriptiondListApi = ({ userAccessToken }: Subscriber) =>
  get<SubscriptionList>(ApiEndpoints.mySubscriptionList, userAccessToken);

export const mySubscriptiondRechargeStripApi = (token: Token) =>
  get<RechargeStrip>(ApiEndpoints.mySubscriptionRechargeStrip, token);

export const updateSubscriptionQuantityApi = ({
  userAccessToken,
  body,
}: Subscriber & { body: QuantityUpdateBody }) =>
  post<SubscriptionAnswer>(ApiEndpoints.updateSubscriptionQuantity, userAccessToken, body);

export const deleteSubscriptionApi = ({
  userAccessToken,
  body,
}: Subscriber & { body: DeleteSubscriptionBody }) =>
  post<SubscriptionAnswer>(ApiEndpoints.deleteSubscription, userAccessToken, body);

export const pauseSubscriptionGetNewApi = (token: Token, subs_item_id: Id) =>
  get<PauseInfo>(ApiEndpoints.pauseSubscriptionGetNew, token, { subs_item_id });

export const subscriptionPauseApi = ({
  userAccessToken,
  body,
}: Subscriber & { body: PauseSubscriptionBody }) =>
  post<SubscriptionAnswer>(ApiEndpoints.pauseSubscriptionQuick, userAccessToken, body);

export const resumeSubscriptionApi = ({
  userAccessToken,
  body,
}: Subscriber & { body: PauseSubscriptionBody }) =>
  post<SubscriptionAnswer>(ApiEndpoints.resumeSubscription, userAccessToken, body);
