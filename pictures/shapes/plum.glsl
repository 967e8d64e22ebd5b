void fruit(vec3 p, float r) {
  float crease = .035 * exp(-pow((p.x + .3 * r) / .07, 2.)) * smoothstep(-.2, .3, p.z);
  put(egg(p, vec3(r * .95, r, r * .95)) + crease, mix(vec3(.5, .1, .32), vec3(.5, .38, .62), .5 * smoothstep(.1, 1., p.y / r)), .6);
  melt(rod(p, vec3(0., r * .9, 0.), vec3(.05, r * 1.22, 0.), .03, .035), vec3(.5, .4, .2), .04);
}

void shape(vec3 p) {
  vec3 q = p - vec3(-.28, .06, -.2);
  q.xy *= turned(-.1);
  fruit(q, .52);
  leaf(q, vec3(.04, .62, 0.), 1.5, .2, .55, .13, green);
  q = p - vec3(.34, -.3, .3);
  q.xy *= turned(.35);
  fruit(q, .48);
}
