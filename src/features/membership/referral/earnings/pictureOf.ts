/*
 * Joins the base address that fits the scheme with a picture's file name; a missing name leaves
 * just the base.
 */
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Scheme_Type } from '@/core/records/referral';

/** Products are pictured as in the shop. */
export function pictureOf({ scheme_type }: { scheme_type: string }, name = ''): string {
  return (scheme_type === Scheme_Type.PRODUCT_TYPE ? SMALL_IMAGE_URL : REFER_AND_EARN) + name;
}
