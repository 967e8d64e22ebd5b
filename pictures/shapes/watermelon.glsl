vec3 rind(vec3 p) {
  float a = atan(p.z, p.x) + .12 * sin(p.y * 17.) + .05 * sin(p.y * 39.);
  return mix(vec3(.5, .75, .3), vec3(.1, .4, .16), smoothstep(-.1, .35, sin(a * 9.)));
}

void shape(vec3 p) {
  vec3 q = p - vec3(-.16, .14, -.35);
  q.xy *= turned(-.3);
  put(egg(q, vec3(.64, .6, .62)), rind(q), .8);
  melt(rod(q, vec3(0., .56, 0.), vec3(.06, .74, 0.), .035, .03), vec3(.5, .5, .25), .05);

  // A slice with a round back.
  q = p - vec3(.2, -.2, .4);
  q.xy *= turned(-.3);
  q.yz *= turned(-.15);
  float ring = length(q.xy);
  vec3 flesh = mix(vec3(.95, .2, .22), vec3(.97, .96, .78), smoothstep(.55, .585, ring));
  flesh = ring > .635 ? vec3(.16, .5, .2) : flesh;
  put(max(slab(ring - .68, q.z, .13), q.y - .02), flesh, .3);
  for (float i = 0.; i < 9.; i++) {
    float row = step(5., i), a = -2.75 + (i - row * 5.) * (row > .5 ? .62 : .58) + row * .28;
    vec3 s = q - vec3(cos(a), sin(a), 0.) * mix(.44, .25, row) - vec3(0., 0., .13);
    s.xy *= turned(1.5708 - a);
    put(egg(s, vec3(.026, .045, .02)), vec3(.18, .1, .1), 1.);
  }
}
