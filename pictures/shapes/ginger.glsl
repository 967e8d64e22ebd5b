void finger(vec3 p, vec3 from, vec3 to, float thick) {
  vec3 way = normalize(to - from);
  float along = dot(p - from, way);
  float rings = .008 * smoothstep(.7, 1., sin(along * 42.));
  melt(rod(p, from, to, thick, thick * .88) + rings, tone * (1. - 14. * rings), .08);
  // Broken off, and fresh inside.
  put(egg(p - to - way * thick * .8, vec3(thick * .42)), mix(tone, vec3(1., .88, .5), .65), .2);
}

void shape(vec3 p) {
  p.xy *= turned(-.15);
  finger(p, vec3(-.5, -.12, 0.), vec3(.56, .06, 0.), .22);
  finger(p, vec3(.5, .06, 0.), vec3(-.62, -.16, 0.), .21);
  finger(p, vec3(-.2, 0., .05), vec3(-.42, .5, .05), .17);
  finger(p, vec3(.22, .05, 0.), vec3(.36, .56, .05), .18);
  finger(p, vec3(.36, .46, 0.), vec3(.64, .62, 0.), .12);
  finger(p, vec3(.1, -.02, .1), vec3(-.02, -.5, .15), .17);
  finger(p, vec3(.45, .04, .1), vec3(.62, -.32, .15), .14);
}
