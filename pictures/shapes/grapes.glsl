void shape(vec3 p) {
  leaf(p, vec3(.02, .62, -.15), 1.25, .1, .6, .19, green);
  put(rod(p, vec3(0., .3, -.1), vec3(-.04, .86, -.1), .04, .035), vec3(.5, .55, .25), .2);
  put(rod(p, vec3(-.2, .9, -.1), vec3(.14, .84, -.1), .035, .035), vec3(.5, .55, .25), .2);
  for (float row = 0.; row < 6.; row++) {
    float many = row < 1. ? 3. : 5. - row * .9 + .5;
    for (float i = 0.; i < 10.; i++) {
      float a = i * 2.4 + row * 1.1, r = (row < 1. ? .34 : .52 - row * .095) * (i < 1. ? .2 : 1.);
      if (i > many + 3.) break;
      vec3 c = vec3(cos(a) * r, .46 - row * .225, sin(a) * r * .7);
      float g = length((p - c) * vec3(1., .9, 1.)) - .165;
      put(g, mix(tone, tone * .82, mod(i, 2.)), 1.2);
    }
  }
}
