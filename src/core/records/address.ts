// Where the customer wants the delivery, the saved address, and who delivers there.
import type { Answered } from './answer';

/** Server and maps send coordinates as numbers or as numeric text. */
export type Degrees = number | string;

/**
 * The chosen delivery point. With a `description` it is a society; otherwise a place with its address parts.
 * The phone writes it, so its names are camel case.
 */
export interface UserLocation {
  latitude?: Degrees;
  longitude?: Degrees;
  /** Null once the customer has signed out. */
  name?: string | null;
  flat_no?: string | null;
  block?: string | null;
  consumerId?: number | null;
  isFromUpdateProfile?: boolean;
  fromAddressCorrectionPopup?: boolean;

  description?: string | null;
  societyName?: string | null;
  /** The spelling of the saved address, for records put back from one. */
  society_name?: string | null;
  societyObjId?: string | null;

  placeId?: string | null;
  google_place_id?: string | null;
  lane?: string | null;
  area?: string | null;
  locality?: string | null;
  google_locality?: string | null;
  city?: string | null;
  state?: string | null;
  pincode?: string | null;
  /** Metres. */
  accuracy?: number;
  /** The one-line address: maps write the first, Home and the saved address the others. */
  googleAdd?: string | null;
  googleAddress?: string | null;
  google_address?: string | null;
}

/**
 * Saves a delivery point: a society with its `description`, or a place with the parts of its address. What the customer
 * adds to complete it is in the service's order: `flat_no` holds the flat, `block` and `tower` hold the tower.
 */
export interface AddressSaveBody {
  latitude: Degrees;
  longitude: Degrees;

  description?: string | null;
  societyName?: string | null;
  societyObjId?: string | null;

  google_place_id?: string;
  lane?: string | null;
  locality?: string | null;
  city?: string | null;
  state?: string | null;
  pincode?: string | null;
  google_address?: string | null;
  accuracy?: number;

  name?: string | null;
  flat_no?: string | null;
  block?: string | null;
  tower?: string | null;
  /** The chosen entry of `SlotPreferenceData`. */
  slot_selection?: number;
  via_address_correction_popup?: boolean;
}

/** A chosen point with what the address form asked for, in the form's order: the tower in `flat_no`, the flat in `block`. */
export interface CompletedAddress extends UserLocation {
  name: string;
  flat_no: string;
  block: string;
  consumerId: number | null;
  slot_selection: number | null;
}

/** The saved address as the server returns it, and the one that an order went to. */
export interface ConsumerAddress {
  latitude?: Degrees;
  longitude?: Degrees;
  flat_no?: string;
  block?: string;
  tower?: string;
  description?: string;
  society_name?: string;
  society_obj_id?: string;
  lane?: string;
  locality?: string;
  city?: string;
  state?: string;
  pincode?: string;
  google_address?: string;
  google_place_id?: string;
  accuracy?: number;

  /** From before there was a map: `address` and `google_locality` say where it is. */
  is_old_format?: boolean;
  address?: string;
  google_locality?: string;
}

/** The answer with the saved address. */
export interface AddressDetail extends Answered {
  address?: ConsumerAddress;
  name?: string;
  /** False: the address can't be changed now; the two texts tell why. */
  can_update?: boolean;
  address_change_header?: string;
  address_change_text?: string;
  /** 2: a partner can be assigned at once. 3: nobody delivers there. 0 and 1: nothing to do. */
  after_login_action?: number;
  unservicable_msg?: string;
  address_link_text?: string;
  unserviceable_title_pop_up?: string;
  unserviceable_msg_pop_up?: string;
  partner_info?: PartnerInfo;
}

/** Its `error.code` when the customer has no address yet. */
export const NO_SAVED_ADDRESS = 4090;

/** The partner who delivers at a point. */
export interface PartnerInfo {
  shop_name?: string;
  latitude?: Degrees;
  longitude?: Degrees;
  zone_polygon_id?: number;
}

/** The `data` of the customer's delivery partner. */
export interface AgentDetail {
  agent_info?: {
    /** 0: nobody delivers to the customer. */
    id?: number;
    shop_name?: string;
    whatsapp_link?: string;
    zone_id?: number;
    zone_polygon_id?: number;
  };
}

/** What saving a delivery point answers. */
export interface LocationResponse extends Answered {
  /** 0: nobody delivers there. */
  agent_id?: number;
  partner_info?: PartnerInfo;
  can_clear_cart?: boolean;
  error_title?: string;
  error_msg?: string;
}

/** One society near a point; the phone draws its marker and its outline. */
export interface NearbyPlace {
  _id?: { $oid?: string };
  name?: string;
  description?: string;
  /** Its outline holds the asked point. */
  point_in_society?: boolean;
  /** Only the first element counts. */
  location?: { coordinates?: Coordinates[] };
  /** The latitude span of a fitting map, in degrees. */
  zoom_level?: number;
  geometry?: { coordinates?: Coordinates[] };
  /** The same outline for the other map provider. */
  polygon?: GeoJsonOutline;
}

export interface Coordinates {
  latitude: number;
  longitude: number;
}

interface GeoJsonOutline {
  type: 'FeatureCollection';
  features: {
    type: 'Feature';
    properties: Record<string, unknown>;
    /** Rings of [longitude, latitude]; the first is the outline. */
    geometry: { type: 'Polygon'; coordinates: [number, number][][] };
  }[];
}

export interface NearbySocieties extends Answered {
  nearby_places?: NearbyPlace[];
}

/** An address that the service remembers for a point. */
export interface GeohashAddress {
  lane?: string;
  locality?: string;
  city?: string;
  state?: string;
  pincode?: string;
  google_address?: string;
  google_place_id?: string;
}

export interface GeohashAnswer extends Answered {
  results?: GeohashAddress[];
}

/** What a phone found out about a point, for the next one that asks. */
export interface GeohashSaveBody {
  address_info: {
    latitude: number;
    longitude: number;
    google_place_id?: string;
    lane?: string;
    area?: string;
    city?: string;
    state?: string;
    pincode?: string;
    google_address?: string;
    is_mmi?: boolean;
  };
  latitude: number;
  longitude: number;
  /** The time that the signature covers, in ms. */
  timestamp: number;
  hash_salt: string | null;
}

/** Who would deliver at a point, asked before the point is saved. */
export interface ProbableAgentInfo {
  is_servicable?: boolean;
  /** 0: nobody. */
  agent_id?: number;
  new_agent_id?: number;
  /** An open order that the change would touch; 0 when there is none. */
  order_id?: number;
  header?: string;
  /** The question of the address form; the map asks `message2`. */
  message?: string;
  message2?: string;
  cta1?: string;
  cta2?: string;
  /** The partner is away on the day of the open order. */
  have_holiday?: boolean;
  preference_visibility_flag?: boolean;
  /** The address form starts without flat and block. */
  clear_flat_block?: boolean;
  slot_preference_data?: SlotPreferenceData;
}

/** A choice of delivery time in the address form; the chosen `id` is sent as `slot_selection`. */
export interface SlotPreferenceData {
  header_text?: string;
  slot_list?: { id: number; text?: string; clickable?: boolean; checked?: boolean }[];
  selection_error_text?: string;
  selection_error_icon?: string;
}

export interface TowerData extends Answered {
  tower_list?: string[];
  tower_header?: string;
  search_placeholder?: string;
  /** The offer to type the tower by hand: a text, and the link behind it. */
  manually_txt?: string;
  manually_txt2?: string;
  /** The way back to the list. */
  choose_tower?: string;
  choose_tower2?: string;
}

/** Whether to ask the customer to correct the address, and with what words. */
export interface SocietyCorrection extends Answered {
  is_eligible_for_address_correction?: boolean;
  apartment_check_popup_data?: CorrectionPopupContent;
  apartment_check_popup_yes?: { title?: string; nearby_society_list?: SocietyChoice[] };
  /** "No" leads to the question about the location. */
  is_in_society?: boolean;
  location_mismatch_popup_data?: CorrectionPopupContent;
}

export interface CorrectionPopupContent {
  title_text?: string;
  title_color?: string;
  body_text?: string;
  body_color?: string;
  image?: string;
  aspect_ratio?: number;
  /** The left and the right button; `btn_id` 1 is yes, 2 is no. */
  btn_list?: {
    btn_id?: number;
    text?: string;
    txt_color?: string;
    bg_color?: string;
    border_color?: string;
  }[];
}

export interface SocietyChoice {
  name?: string;
  description?: string;
  is_default?: boolean;
  location?: { coordinates?: Coordinates[] };
}

/** The served cities, and the areas of one of them. */
export interface ServiceAreas extends Answered {
  city_list?: ServedCity[];
  city_detail?: {
    name?: string;
    areas?: { name?: string; locality_list?: { name?: string }[] }[];
  };
}

export interface ServedCity {
  id: number;
  name: string;
}
