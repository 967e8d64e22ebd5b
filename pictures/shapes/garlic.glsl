void shape(vec3 p) {
  dark = vec3(.74, .6, .64);
  vec3 white = vec3(1., .96, .95), blush = vec3(.88, .68, .8);
  vec3 q = p - vec3(-.1, .0, -.2);
  q.xy *= turned(.1);
  float a = atan(q.z, q.x) + .4, lobes = abs(sin(a * 3.5));
  float bulb = egg(q + vec3(0., .1, 0.), vec3(.6, .48, .58)) + .07 * (1. - lobes) * smoothstep(.5, .1, abs(q.y + .1));
  put(either(bulb, rod(q, vec3(0., .3, 0.), vec3(.04, .66, 0.), .12, .085), .3) * .85, mix(white, blush, .6 * smoothstep(.5, 1., 1. - lobes) + .25 * smoothstep(.6, 1., sin(a * 40.))), .4);
  put(egg(q + vec3(0., .56, 0.), vec3(.16, .07, .16)), vec3(.8, .68, .52), 0.);
  for (float i = 0.; i < 2.; i++) {
    q = p - vec3(.5 - i * .34, -.42 - i * .1, .35 + i * .1);
    q.xy *= turned(.9 - i * 1.9);
    put(either(egg(q, vec3(.16, .22, .16)), rod(q, vec3(0., .1, 0.), vec3(.03, .32, 0.), .07, .015), .1), mix(vec3(1., .94, .82), blush, smoothstep(.0, -.25, q.y) * .5), .6);
  }
}
