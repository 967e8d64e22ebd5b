void fruit(vec3 p, vec3 at, vec3 top) {
  vec3 q = p - at;
  put(egg(q, vec3(.34, .32, .34)) + .06 * exp(-dot(q.xz, q.xz) * 90.) * step(0., q.y), vec3(.78, .06, .16), 1.5);
  vec3 bend = mix(at, top, .5) + vec3(at.x * .25, .06, 0.);
  put(rod(p, at + vec3(0., .27, 0.), bend, .024, .022), vec3(.5, .66, .24), .2);
  put(rod(p, bend, top, .022, .03), vec3(.5, .66, .24), .2);
}

void shape(vec3 p) {
  vec3 top = vec3(.06, .78, 0.);
  leaf(p, top - vec3(0., .02, .05), 1.4, .1, .66, .17, green);
  leaf(p, top - vec3(0., .02, .05), -1.3, .1, .5, .14, deepGreen);
  fruit(p, vec3(.05, -.02, -.3), top);
  fruit(p, vec3(-.4, -.32, 0.), top);
  fruit(p, vec3(.4, -.4, .2), top);
}
