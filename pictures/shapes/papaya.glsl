float body(vec3 p) {
  return either(egg(p + vec3(0., .14, 0.), vec3(.37, .5, .37)), egg(p - vec3(0., .38, 0.), vec3(.22, .38, .22)), .25);
}

void shape(vec3 p) {
  vec3 q = p - vec3(-.27, .06, -.3);
  q.xy *= turned(.35);
  put(body(q), mix(vec3(1., .66, .12), vec3(.5, .73, .2), smoothstep(-.1, .6, q.y + .3 * q.x)), .5);
  melt(rod(q, vec3(0., .72, 0.), vec3(0., .84, 0.), .05, .04), vec3(.45, .5, .2), .04);

  q = p - vec3(.22, -.06, .35);
  q.xy *= turned(-.28);
  q.yz *= turned(-.12);
  float outside = body(q);
  float hollow = egg(q - vec3(0., -.08, .03), vec3(.17, .4, .16));
  vec3 flesh = mix(vec3(1., .42, .1), vec3(1., .6, .16), smoothstep(-.16, -.04, outside));
  put(max(max(outside, q.z), -hollow), outside > -.03 ? vec3(.98, .74, .2) : flesh, .25);
  for (float i = 0.; i < 30.; i++) {
    float y = (i + .5) / 30. * 2. - 1., a = i * 2.4;
    vec3 c = vec3(.115 * sqrt(1. - y * y) * cos(a), -.08 + .33 * y, -.06 + .03 * sin(a));
    put(length(q - c) - .046, vec3(.17, .15, .2), 1.);
  }
}
