// Signing in: the code, the signed-in user, and the texts of the login screen.
import type { PartnerInfo } from './address';
import type { Answered } from './answer';

/** The answer to a request for a sign-in code. */
export interface UserOtpResult extends Answered {
  data?: { message?: string };
}

/** The signed-in user's record. Without `access_token` it is a refused sign-in, or a guest's. */
export interface UserTokenResult extends Answered {
  access_token?: string;
  user_id?: number;
  name?: string;
  /** The first entry is the one that signed in. */
  phone?: string[];
  zone_polygon_id?: number;
  /** Signed up just now: asked for a name, and for a place to deliver to. */
  is_new?: boolean;
  /** A new user who is asked for a referral code as well. */
  referral_flow?: boolean;
  future_consumer_id?: number;
  user_context?: UserContext;
  partner_assign_info?: { success?: boolean; partner_info?: PartnerInfo };
}

interface UserContext {
  user_id?: number;
  consumer_id?: number;
  /** The delivery partner; 0 when there is none. */
  agent_id?: number;
  name?: string;
}

/** The texts and switches of the login, sign-up and location screens. */
export interface LoginData extends Answered {
  /** How a guest leaves the login screen: 0 not at all, 1 a cross, 2 a pill with `skip_txt`. */
  skipId?: number;
  skip_txt?: string;
  /** Seconds until a new code may be asked for. */
  resend_otp_time?: number;
  login_txt?: string;
  otp_text?: {
    otp_header?: string;
    otp_sent_msg?: string;
    otp_resend_msg?: string;
    resend_txt?: string;
  };
  image_bottem_text?: { txt1?: string; txt2?: string };
  referral_text?: {
    referral_txt1?: string;
    referral_txt2?: string;
    referral_txt3?: string;
    referral_txt4?: string;
    referral_txt5?: string;
  };
  location_text?: {
    loc_header?: string;
    loc_msg?: string;
    current_loc?: string;
    loc_txt?: string;
    loc_footer?: string;
  };
}

/** The steps of the account deletion; pictures by file name. */
export interface AccountDeletion extends Answered {
  /** Why the customer leaves: `data` lists the reasons. */
  screen1?: { img1?: string; headTxt?: string; headDisc?: string; data?: string[] };
  /** What the customer gives up. */
  screen2?: { img2?: string; headTxt?: string; data?: string[]; tnc?: string };
  screen3?: { img3?: string; headTxt?: string; details?: string };
}
