void shape(vec3 p) {
  vec3 skin = vec3(.66, .42, .22);
  vec3 q = p - vec3(-.24, .14, -.3);
  q.xy *= turned(.2);
  float rough = .003 * sin(q.x * 31. + 4. * q.y) * sin(q.y * 37.) * sin(q.z * 29.);
  put(egg(q, vec3(.53, .5, .53)) + rough, skin, .12);
  melt(rod(q, vec3(0., .47, 0.), vec3(.01, .62, 0.), .05, .035), vec3(.42, .28, .15), .06);

  q = p - vec3(.32, -.32, .3);
  q.xz *= turned(.25);
  q.yz *= turned(-.25);
  float outside = egg(q, vec3(.5, .47, .5));
  vec3 flesh = mix(vec3(.93, .66, .36), vec3(.87, .55, .27), smoothstep(-.2, -.03, outside));
  put(max(outside, q.z), outside > -.04 ? skin : flesh, .2);
  for (float side = -1.; side < 2.; side += 2.) {
    vec3 s = q - vec3(side * .12, 0., 0.);
    s.xy *= turned(side * .12);
    put(egg(s, vec3(.06, .21, .05)), vec3(.16, .1, .1), 1.2);
  }
}
