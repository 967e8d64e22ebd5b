// The brand story behind the tile at the top of Home.
import type { UspPage } from '../../../src/core/records/feed.ts';
import { hourText } from '../days.ts';

/**
 * Shown in this order, never sorted by hour, since the steps run past midnight. The last text
 * depends on the first and last hour: from 17 to 24 is 7, plus 7 makes the fourteen hours it
 * promises.
 */
const steps: [picture: string, hour: number, title: string, text: string][] = [
  ['harvest', 17, 'Picked', 'In the cool of the evening, so that it keeps for days.'],
  ['lab', 21, 'Tested', 'For 250 residues, batch by batch. What fails never leaves the lab.'],
  ['order', 0, 'Ordered', 'Until midnight you can still add the coriander.'],
  ['pack', 2, 'Packed', 'By hand, in bags that your kitchen can use again.'],
  ['door', 7, 'At your door', 'Fourteen hours from the field, in time for breakfast.'],
];

/**
 * One name stands for three files: "tomato" needs `films/tomato.mp4`, `film-tomato.webp` and
 * `thumb-tomato.webp`.
 */
const films: [name: string, title: string, text: string][] = [
  ['tomato', 'Tomatoes of Kolar', 'Red on the plant, not in the truck'],
  ['spinach', 'Spinach by the river', 'Cut at dusk, on your plate at noon'],
  ['mango', 'The orchard of Ratnagiri', 'Eighty years old, and still the sweetest'],
  ['banana', 'The bananas of Jalgaon', 'Ripened in their own time'],
];

/**
 * Built once when the module loads and the same for everybody. No reader is known here, so film
 * paths stay relative, unlike those that `filmAddress` makes for the feeds.
 */
export const story: UspPage = {
  header_text: 'Our promise',
  image_1: 'story-top.webp',
  content_header_image: 'story-steps.webp',
  content_list: steps.map(([picture, hour, title, sub_title]) => ({
    image: `story-${picture}.webp`,
    text: hourText(hour),
    text_color: '#1D4A16',
    title,
    sub_title,
  })),
  image_2: 'story-farmers.webp',
  video_header_image: 'story-films.webp',
  video_bg_color: '#1F5A2B',
  video_content_list: films.map(([name, title, sub_title]) => ({
    video_url: `films/${name}.mp4`,
    large_thumbnail: `film-${name}.webp`,
    small_thumbnail: `thumb-${name}.webp`,
    title,
    sub_title,
  })),
};
