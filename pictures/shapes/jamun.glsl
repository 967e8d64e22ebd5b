void shape(vec3 p) {
  leaf(p, vec3(0., .5, -.3), .9, .1, .62, .14, green);
  leaf(p, vec3(0., .5, -.3), -.9, .1, .62, .14, deepGreen);
  for (float i = 0.; i < 5.; i++) {
    vec3 q = p - vec3(-.46 + .23 * i, mod(i, 2.) > .5 ? .12 : -.28 - .08 * (2. - abs(i - 2.)), .12 * mod(i, 2.) * -2. + .1);
    q.xy *= turned(.35 - .16 * i);
    put(rod(q, vec3(0., .28, 0.), vec3(0., .5, 0.), .022, .02), vec3(.5, .55, .25), .2);
    put(egg(q, vec3(.225, .32, .225)), vec3(.27, .09, .34), 1.5);
  }
}
