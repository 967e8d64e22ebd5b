void blossom(vec3 p, float r) {
  p /= r;
  near /= r;
  for (float i = 0.; i < 13.; i++) {
    float inner = step(7., i);
    vec3 q = p;
    q.xy *= turned(i * (inner > .5 ? 1.0472 : .8976) + inner * .4);
    q -= vec3(0., mix(.58, .3, inner), .12 + .22 * inner);
    q.yz *= turned(-.35 - .5 * inner);
    put(egg(q, vec3(.29, .43, .09) * mix(1., .7, inner)) * .8, vec3(1., .99, .95), .25);
  }
  put(length(p - vec3(0., 0., .25)) - .13, vec3(1., .93, .6), .1);
  near *= r;
}

void bud(vec3 p, vec3 foot, float turn) {
  p -= foot;
  p.xy *= turned(turn);
  put(rod(p, vec3(0.), vec3(0., .2, 0.), .035, .045), vec3(.55, .78, .3), .2);
  put(egg(p - vec3(0., .34, 0.), vec3(.1, .19, .1)), vec3(1., .99, .93), .3);
}

void shape(vec3 p) {
  leaf(p, vec3(-.1, .1, -.3), -.9, .0, .85, .19, deepGreen);
  leaf(p, vec3(.1, -.2, -.3), 1.9, .0, .8, .19, deepGreen);
  leaf(p, vec3(-.1, -.2, -.3), -2.4, .0, .75, .18, green);
  bud(p, vec3(.2, .25, -.1), .35);
  bud(p, vec3(.3, .15, -.1), .95);
  bud(p, vec3(-.4, -.35, -.1), -1.9);
  blossom(p - vec3(-.2, .14, .1), .5);
  blossom(p - vec3(.28, -.3, .35), .42);
}
