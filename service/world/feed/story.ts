// The brand story behind the tile at the top of Home.

import type { UspPage } from '../../../src/core/records/feed.ts';
import { hourText } from '../days.ts';

export const story: UspPage = {
  header_text: 'Our promise',
  image_1: 'story-top.webp',
  content_header_image: 'story-steps.webp',
  content_list: [
    {
      image: 'story-harvest.webp',
      text: hourText(17),
      text_color: '#1D4A16',
      title: 'Picked',
      sub_title: 'In the cool of the evening, so that it keeps for days.',
    },
    {
      image: 'story-lab.webp',
      text: hourText(21),
      text_color: '#1D4A16',
      title: 'Tested',
      sub_title: 'For 250 residues, batch by batch. What fails never leaves the lab.',
    },
    {
      image: 'story-order.webp',
      text: hourText(0),
      text_color: '#1D4A16',
      title: 'Ordered',
      sub_title: 'Until midnight you can still add the coriander.',
    },
    {
      image: 'story-pack.webp',
      text: hourText(2),
      text_color: '#1D4A16',
      title: 'Packed',
      sub_title: 'By hand, in bags that your kitchen can use again.',
    },
    {
      image: 'story-door.webp',
      text: hourText(7),
      text_color: '#1D4A16',
      title: 'At your door',
      sub_title: 'Fourteen hours from the field, in time for breakfast.',
    },
  ],
  image_2: 'story-farmers.webp',
  video_header_image: 'story-films.webp',
  video_bg_color: '#1F5A2B',
  video_content_list: [
    {
      video_url: 'films/tomato.mp4',
      large_thumbnail: 'film-tomato.webp',
      small_thumbnail: 'thumb-tomato.webp',
      title: 'Tomatoes of Kolar',
      sub_title: 'Red on the plant, not in the truck',
    },
    {
      video_url: 'films/spinach.mp4',
      large_thumbnail: 'film-spinach.webp',
      small_thumbnail: 'thumb-spinach.webp',
      title: 'Spinach by the river',
      sub_title: 'Cut at dusk, on your plate at noon',
    },
    {
      video_url: 'films/mango.mp4',
      large_thumbnail: 'film-mango.webp',
      small_thumbnail: 'thumb-mango.webp',
      title: 'The orchard of Ratnagiri',
      sub_title: 'Eighty years old, and still the sweetest',
    },
    {
      video_url: 'films/banana.mp4',
      large_thumbnail: 'film-banana.webp',
      small_thumbnail: 'thumb-banana.webp',
      title: 'The bananas of Jalgaon',
      sub_title: 'Ripened in their own time',
    },
  ],
};
