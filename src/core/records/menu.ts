// The side menu: who is signed in, and where they can go.
import type { ConsumerAddress } from './address';
import type { Answered } from './answer';

export const DrawerConstant = {
  HELP_CENTRE: 1,
  REFER_AND_EARN: 2,
  MY_WALLET: 3,
  REWARD_WALLET: 4,
  MY_SAVINGS: 5,
  SUBSCRIPTION: 6,
  ORDER_HISTORY: 7,
  UPDATE_ADDRESS: 8,
  SERVICEABLE_AREA: 9,
  DELIVERY_PARTNER: 10,
  INBOX: 11,
  LOGOUT: 12,
  LOGIN: 13,
  DELETE: 14,
  MY_MEMBERSHIP: 15,
  PROFILE: 16,
} as const;

export interface DrawerData extends Answered {
  hamburger_data?: DrawerSection[];
  header_data?: {
    title?: string;
    heading?: string;
    /** Pictures, by file name. */
    user_ico_img?: string;
    safe_image_id?: string;
    address?: ConsumerAddress;
    pricing_zone_id?: number;
    membership_state?: string;
    /** Which of the two map providers is in use. */
    is_mmi_enabled?: boolean;
  };
  consumer_info?: {
    id?: number;
    name?: string;
    phone?: string;
    /** 0: nobody delivers to the customer. */
    agent_id?: number;
  };
  profile_data?: {
    bg_img?: string;
    bg_img_aspect_ratio?: number;
    profile_img?: string;
  };
}

export interface DrawerSection {
  is_horizontal?: boolean;
  icon_list: DrawerItem[];
}

export interface DrawerItem {
  /** What a tap opens. */
  id: number;
  icon?: string;
  title?: string;
  sub_title?: string;
  /** A picture's address for type 1, an animation's file name for type 2. */
  right_icon?: string;
  right_icon_type?: number;
  right_icon_aspect_ratio?: number;
}
