/** Three oval leaves at one point. */
void three(vec3 p, vec3 foot, float turn, float large, vec3 its) {
  p -= foot;
  p.xy *= turned(turn);
  p /= large;
  for (float side = -1.; side < 2.; side++) {
    vec2 q = p.xy * turned(side * 1.35);
    float outline = (length((q - vec2(0., .52)) / vec2(.33 + .1 * q.y, .46)) - 1.) * .33;
    vec3 own = mix(its, its * 1.25 + .05, .7 * smoothstep(.04, .015, abs(q.x)));
    put(slab(outline, p.z + .3 * q.x * q.x - .05 * side, .05) * large * .8, own, .2);
  }
}

void shape(vec3 p) {
  vec3 stem = vec3(.66, .82, .4);
  for (float i = 0.; i < 11.; i++) {
    float spread = (i - 5.) / 5., front = mod(i, 2.);
    vec3 top = vec3(spread * .6, mix(.42, .06, front) - .3 * spread * spread, mix(-.1, .16, front));
    vec3 tie = vec3(spread * .07, -.45, front * .06);
    put(rod(p, tie, top, .024, .018), stem, .2);
    put(rod(p, tie, vec3(spread * .24, -.88, front * .06), .024, .024), stem, .2);
    three(p, top, spread * .8, .28, mix(vec3(.3, .6, .16), vec3(.5, .76, .24), front));
    three(p, mix(tie, top, .55) + vec3(spread * .04, 0., .06), spread * 1.3, .2, vec3(.42, .7, .2));
  }
  put(egg(p - vec3(0., -.45, .03), vec3(.15, .055, .13)), vec3(.93, .4, .3), .3);
}
