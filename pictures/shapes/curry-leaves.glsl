void twig(vec3 p, vec3 its) {
  put(rod(p, vec3(0., -.9, 0.), vec3(0., .62, 0.), .03, .018), vec3(.5, .46, .22), .2);
  for (float i = 0.; i < 7.; i++) {
    for (float side = -1.; side < 2.; side += 2.)
      leaf(p, vec3(0., -.56 + i * .18 + side * .045, .02), side * (1.15 - i * .06), .1, .46 - .03 * abs(i - 2.), .085, its);
  }
  leaf(p, vec3(0., .58, .02), 0., .1, .36, .085, its);
}

void shape(vec3 p) {
  vec3 q = p - vec3(.26, -.02, -.25);
  q.xy *= turned(.5);
  twig(q / .9, vec3(.12, .42, .16));
  near *= .9;
  q = p - vec3(-.14, -.02, .1);
  q.xy *= turned(-.12);
  twig(q, vec3(.2, .56, .2));
}
