// What stands among the products of a category, below the third.
import { actionIdValue } from '../../../src/core/config/AppConstants.ts';
import type { FeedWidget } from '../../../src/core/records/feed.ts';
import type { Reader } from '../feed/pages.ts';
import { collection, film, heading, loop, screen, shelf, tile } from '../feed/widgets.ts';

/**
 * Each value is a function, so a widget is built only when it is asked for. The reader matters to
 * 1 and 4 alone, which hand it on to film; the others ignore it. A number outside 1 to 6 finds no
 * function here, so the lookup gives undefined.
 */
export const listingWidgets: Record<number, (reader: Reader) => FeedWidget> = {
  // The title stands twice, in the heading and on the film itself, so a new one has to be put in
  // both places.
  1: (reader) => ({
    widget_type: 'dynamic_banner_wd',
    widget_tag: 'listing_film',
    ...heading('A morning in Kolar'),
    content_width: 16,
    content_height: 9,
    bottom_padding: 16,
    data: { items: [film(reader, 'farm', 'A morning in Kolar', collection(508))] },
  }),
  // Two slides of one shape, 2 to 1, each leading to a shelf.
  2: () => ({
    widget_type: 'image_carousal_left_wd',
    widget_tag: 'listing_cook',
    ...heading('What to cook with them'),
    content_width: 2,
    content_height: 1,
    bottom_padding: 16,
    data: {
      items: [
        tile('slide-peas', 'Sweet peas', shelf('beans')),
        tile('slide-mango', 'The first Alphonsos', shelf('season')),
      ],
    },
  }),
  // This one goes without a heading, a content size and a bottom padding, unlike the kinds around
  // it.
  3: () => ({
    widget_type: 'static_carousal_auto_wd',
    widget_tag: 'listing_slides',
    data: {
      items: [
        tile('wide-melons', 'Cool as a melon', shelf('melons')),
        tile('wide-flowers', 'Flowers for the pooja', collection(510)),
      ],
    },
  }),
  4: (reader) => ({
    widget_type: 'dynamic_end_to_end_banner_wd',
    widget_tag: 'listing_kitchen',
    content_width: 16,
    content_height: 9,
    bottom_padding: 16,
    data: { items: [film(reader, 'kitchen', 'From basket to bowl', collection(511))] },
  }),
  // A single tile; loop goes into data beside the items, not onto the widget.
  5: () => ({
    widget_type: 'image_carousal_wd',
    widget_tag: 'listing_promise',
    ...heading('Our promise'),
    content_width: 2,
    content_height: 1,
    bottom_padding: 16,
    data: {
      items: [tile('lab-tested', 'Tested, batch by batch', screen(actionIdValue.HUNDRED_PERCENT_SAFE))],
      info: loop,
    },
  }),
  // A kind that this version of the app doesn't know: it leaves no gap.
  6: () => ({ widget_type: 'image_carousal_expand_wd', widget_tag: 'listing_later' }),
};
