void shape(vec3 p) {
  vec3 q = p - vec3(-.2, .12, -.35);
  q.xy *= turned(-.2);
  float a = atan(q.z, q.x), groove = smoothstep(.85, 1., cos(a * 10.));
  float net = smoothstep(.75, 1., max(sin(a * 34. + 9. * q.y), sin(q.y * 40. - 11. * a)));
  put(egg(q, vec3(.6, .57, .6)) + .014 * groove - .004 * net, mix(mix(tone, vec3(.95, .92, .78), .45 * net), tone * vec3(.72, .82, .55), groove * .8), .2);
  melt(rod(q, vec3(0., .54, 0.), vec3(.05, .74, 0.), .045, .05), vec3(.55, .56, .3), .05);

  q = facing(p, vec3(.34, -.32, .34));
  float outside = length(q) - .5, hollow = egg(q, vec3(.2, .22, .16));
  // Muskmelons are orange inside, the green ones are green.
  vec3 ripe = tone.r > tone.g ? vec3(1., .62, .28) : vec3(.88, .95, .6);
  vec3 flesh = mix(ripe, vec3(.85, .93, .6), smoothstep(-.09, -.04, outside));
  put(max(max(outside, q.z), -hollow), outside > -.025 ? tone : flesh, .3);
  for (float i = 0.; i < 22.; i++) {
    float r = .16 * sqrt((i + .5) / 22.), way = i * 2.4;
    vec3 s = q - vec3(cos(way) * r, sin(way) * r * 1.1, -.12 + r * .4);
    s.xy *= turned(way);
    put(egg(s, vec3(.025, .045, .02)), vec3(1., .93, .7), .5);
  }
}
