void shape(vec3 p) {
  p.yz *= turned(-.55);
  float bowl = max(abs(length(p * vec3(1., 1.15, 1.) - vec3(0., .12, 0.)) - .8) - .03, p.y - .06);
  put(max(bowl, -p.y - .62), vec3(.98, .95, .9), .6);
  put(egg(p + vec3(0., .06, 0.), vec3(.74, .18, .74)), deepGreen, 0.);
  for (float i = 0.; i < 18.; i++) {
    float a = i * 2.4, r = .74 * sqrt((i + .5) / 18.);
    leaf(p, vec3(cos(a) * r * .8, .02, sin(a) * r * .7), cos(a) * 1.1, .3 + .5 * sin(a), .5, .17, mix(green, deepGreen, fract(i * .618)));
  }
  for (float i = 0.; i < 4.; i++) {
    float a = i * 1.57 + .5;
    vec3 q = p - vec3(cos(a) * .4, .3, sin(a) * .34);
    put(egg(q, vec3(.17, .15, .17)), vec3(.93, .18, .13), 1.1);
    q = p - vec3(cos(a + .8) * .46, .3, sin(a + .8) * .4);
    q.xy *= turned(.5 * cos(a));
    q.yz *= turned(.6);
    float ring = length(q.xz);
    put(slab(ring - .18, q.y, .03), ring > .155 ? deepGreen : vec3(.86, .96, .66), .3);
  }
}
