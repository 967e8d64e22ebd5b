import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import * as api from '@/core/api';
import { currentRouteName, goBack, navigate, type Route, type RouteName } from '@/core/navigation';
import { drawInApp, inStack, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { routeTable } from './routeTable';

vi.stubGlobal('fetch', async () => Response.json({}));

const order = { orderId: 7, ticketType: 'partner' };

test.each<[name: RouteName, asks: (...given: never[]) => Promise<object>, params?: object]>([
  ['Refer Your Neighbor', api.referAndEarnNewApi],
  ['ReferEarning', api.activeReferListApi],
  ['Lumenova', api.fetchMembershipApiCall],
  ['PauseSubscriptionScreen', api.pauseSubscriptionGetNewApi, { id: 7 }],
  ['HelpCenter', api.fetchHelpCenterDashboard],
  ['OtherIssue', api.fetchHelpCenterFaqs, { issue: {} }],
  ['PartnerAndOtherIssue', api.fetchHelpCenterOrderDetails, order],
  ['OrderIssueList', api.fetchHelpCenterOrderListing],
  ['AllTickets', api.fetchHelpCenterTicketListing],
  ['TicketDetails', api.fetchHelpCenterTicketDetails, { ticketId: 7, ticketType: 'ticket' }],
])(
  '%s, refused under a page that a link has opened, leaves that one alone, and asks again once it shows',
  async (name, asks, params) => {
    const question = vi.mocked(asks);
    let refuse = () => {};
    question.mockImplementation(
      () => new Promise((done) => (refuse = () => done({ success: false, error: { message: 'Not now.' } }))),
    );
    const screen = await (routeTable[name] as Route<RouteName>).load();
    const page = await drawInApp(inStack(name, screen, params), await newStore({ access_token: 't' }));

    await act(async () => navigate('PopUp'));
    await act(async () => refuse());
    expect(page.textContent).not.toContain('Not now.');
    await act(async () => goBack());
    expect(question).toHaveBeenCalledTimes(2);

    await act(async () => refuse());
    await act(async () => navigate('PopUp'));
    await tap('OK');
    expect(currentRouteName()).toBe('PopUp');
    await act(async () => goBack());
    expect(question).toHaveBeenCalledTimes(3);
  },
  60_000,
);
