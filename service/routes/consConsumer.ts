// Sign-in codes, the session, and what the app asks for at its start.
import type { AgentDetail } from '../../src/core/records/address.ts';
import { type Handlers, Refusal, signedIn } from '../api.ts';
import { picturesFor, wholeAddress } from '../contentAddress.ts';
import { checkSignature, OTP_SALTS, staleTime } from '../signature.ts';
import { appConfig, tooltip } from '../world/configuration.ts';
import { isMember } from '../world/members/membership.ts';
import { menuOf } from '../world/menu.ts';
import { isRefusedOnce, sendCode } from '../world/people/codes.ts';
import { assignPartner, customerOfPhone, signOut } from '../world/people/customers.ts';
import { scenario } from '../world/scenario.ts';

/** By the number of the way that was asked for. */
const SENT = ['OTP sent by SMS', 'We are calling you with your OTP', 'OTP sent on WhatsApp'];

export const handlers: Handlers = {
  'POST cons/consumer/otp/secure/v3/': async ({ body }) => {
    const phone = String(body.phone ?? '');
    if (!/^\d{10}$/.test(phone)) {
      throw new Refusal({ message: 'Please enter a 10-digit mobile number.', code: 4000 });
    }
    checkSignature(body.otp_salt, OTP_SALTS, body.timestamp, phone);
    switch (customerOfPhone(phone)?.signIn) {
      case 'alwaysStale':
        throw staleTime();
      case 'staleOnce':
        if (isRefusedOnce(phone)) throw staleTime();
        break;
      case 'failsLate':
        await new Promise((resolve) => setTimeout(resolve, 3000));
        throw new Refusal({
          message: "We couldn't send the OTP. Please try again in a minute.",
          code: 5000,
        });
      case 'limitReached':
        throw new Refusal({
          message:
            'Too many accounts on this phone.<br/><strong>Please log in with a number you have used before.</strong>',
          code: 5015,
        });
    }
    sendCode(phone);
    return { data: { message: SENT[Number(body.is_voice_otp)] ?? SENT[0] } };
  },

  'DELETE cons/consumer/tokens/v1/': ({ headers }) => {
    signOut(headers['access-token'] ?? '');
    return {};
  },

  // A test changes values with `service.set({ remoteConstants: { MinWalletAmount: 500 } })`.
  'GET cons/consumer/applaunchconfig/kelvoapp/v1/': ({ customer }) => ({
    ...appConfig,
    remote_constants: { ...appConfig.remote_constants, ...scenario.now.remoteConstants },
    launch_checks: { is_member: isMember(customer) },
  }),

  'GET cons/consumer/hamburger/menu/v3/': (call) => ({
    ...menuOf(call.customer, picturesFor(call)),
  }),

  'GET cons/consumer/tooltip/v1': () => ({ show_tool_tip: true, tool_tip_data: tooltip }),

  'GET cons/consumer/agent/info/v1/': (call) => {
    const partner = call.customer?.partner;
    const data: AgentDetail = {
      agent_info: partner
        ? {
            id: partner.id,
            shop_name: partner.shopName,
            whatsapp_link: partner.hasGroup ? wholeAddress(call, 'pages/partner_group.html') : '',
            zone_id: partner.zoneId,
            zone_polygon_id: partner.zonePolygonId,
          }
        : { id: 0 },
    };
    return { data };
  },

  'GET cons/consumer/v5/': (call) => {
    const { id, userId, name, phone, address } = signedIn(call);
    return { data: { id, user_id: userId, name, phone, address } };
  },

  'POST cons/consumer/partner/update/confirm/v1/': (call) => {
    const customer = signedIn(call);
    assignPartner(customer);
    if (customer.partner?.id !== Number(call.body.agent_id)) {
      throw new Refusal({ message: 'This partner does not deliver to your address.', code: 4004 });
    }
    return {};
  },
};
