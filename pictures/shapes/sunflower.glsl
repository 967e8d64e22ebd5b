void bloom(vec3 p, float r) {
  p /= r;
  near /= r;
  for (float i = 0.; i < 34.; i++) {
    float back = step(17., i);
    leaf(p - vec3(0., 0., -.1 * back), vec3(0.), (i + .5 * back) * .3696, -.1 + .15 * back, 1.02, .14, mix(vec3(1., .8, .1), vec3(1., .64, .06), back));
  }
  vec3 q = p - vec3(0., 0., .06);
  float ring = length(q.xy), seeds = sin(q.x * 45.) * sin(q.y * 45.);
  put(egg(q, vec3(.47, .47, .16)) - .012 * seeds, mix(vec3(.3, .17, .1), vec3(.5, .3, .12), smoothstep(.25, .42, ring)) * (1. + .2 * seeds), .1);
  near *= r;
}

void shape(vec3 p) {
  put(rod(p, vec3(-.14, .2, -.2), vec3(.04, -.95, -.2), .045, .05), vec3(.36, .62, .24), .2);
  leaf(p, vec3(0., -.6, -.1), 1.05, .1, .6, .19, green);
  leaf(p, vec3(0., -.55, -.1), -1.15, .1, .55, .18, deepGreen);
  p -= vec3(-.14, .24, 0.);
  p.yz *= turned(.15);
  bloom(p, .62);
}
