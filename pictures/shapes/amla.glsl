void berry(vec3 p, float r) {
  float a = atan(p.z, p.x);
  float line = smoothstep(.96, 1., cos(a * 6.)) * smoothstep(1., .6, abs(p.y) / r);
  put(egg(p, vec3(r, r * .9, r)) + .012 * line, mix(vec3(.78, .86, .36), vec3(.93, .95, .62), line), .8);
  put(rod(p, vec3(0., r * .84, 0.), vec3(.02, r * 1.02, 0.), .035, .03), vec3(.5, .42, .2), .1);
}

void shape(vec3 p) {
  p.yz *= turned(-.45);
  leaf(p, vec3(.1, .5, -.4), 1., .2, .5, .1, deepGreen);
  leaf(p, vec3(0., .5, -.4), -.6, .2, .5, .1, green);
  vec3 q = p - vec3(.06, .3, -.5);
  berry(q, .43);
  q = p - vec3(-.4, -.14, .15);
  q.xy *= turned(-.2);
  berry(q, .43);
  q = p - vec3(.42, -.2, .22);
  q.xy *= turned(.25);
  berry(q, .43);
}
