void sprig(vec3 p, float large) {
  p /= large;
  near /= large;
  put(rod(p, vec3(0., -.95, 0.), vec3(0., .5, 0.), .035, .025), vec3(.5, .62, .3), .2);
  for (float i = 0.; i < 4.; i++) {
    float y = -.5 + i * .33, long_ = .62 - i * .1;
    for (float side = -1.; side < 2.; side += 2.) {
      vec3 q = p - vec3(0., 0., i * .07);
      // Small teeth along the edge.
      q.x *= 1. + .035 * sin(p.y * 70.);
      leaf(q, vec3(0., y, 0.), side * (1.25 - i * .22), .2, long_, .19 - i * .018, mix(vec3(.16, .55, .26), vec3(.42, .78, .32), i / 3.));
    }
  }
  leaf(p, vec3(0., .46, .2), 0., .2, .36, .11, vec3(.5, .84, .36));
  near *= large;
}

void shape(vec3 p) {
  vec3 q = p - vec3(-.3, .1, -.35);
  q.xy *= turned(-.45);
  sprig(q, .72);
  q = p - vec3(.12, .02, .1);
  q.xy *= turned(.22);
  sprig(q, .9);
}
