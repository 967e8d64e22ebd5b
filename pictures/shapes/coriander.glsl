/** Three lobes with three teeth each. */
void fan(vec3 p, vec3 foot, float turn, float large, vec3 its) {
  p -= foot;
  p.xy *= turned(turn);
  p.yz *= turned(-.15);
  p /= large;
  float outline = length(p.xy - vec2(0., .16)) - .19;
  for (float lobe = -1.; lobe < 2.; lobe++) {
    vec2 q = p.xy * turned(lobe * 1.05);
    float along = clamp(q.y, 0., .62);
    outline = min(outline, length(q - vec2(0., along)) - .06 - .24 * along);
    for (float tooth = -1.; tooth < 2.; tooth++)
      outline = min(outline, length(q - vec2(tooth * .19, .8 - .15 * abs(tooth))) - .11);
    its = mix(its, its * 1.25 + .05, .6 * smoothstep(.035, .01, abs(q.x)) * step(0., q.y));
  }
  put(slab(outline, p.z + .25 * dot(p.xy, p.xy), .05) * large * .7, its, .2);
}

void stalk(vec3 p, vec3 top, float turn, float large, vec3 its) {
  vec3 tie = vec3(top.x * .12, -.5, top.z * .3), stem = vec3(.58, .8, .32);
  put(rod(p, tie, top, .034, .026), stem, .2);
  put(rod(p, tie, vec3(top.x * .45, -.95, top.z * .3), .034, .034), stem, .2);
  fan(p, top, turn, large, its);
}

void shape(vec3 p) {
  vec3 far = vec3(.16, .5, .18), middle = vec3(.25, .62, .2), front = vec3(.4, .75, .26);
  stalk(p, vec3(0., .36, -.25), 0., .58, far);
  stalk(p, vec3(-.42, .22, -.15), -.7, .54, middle);
  stalk(p, vec3(.42, .22, -.15), .7, .54, middle);
  stalk(p, vec3(-.46, -.12, .05), -1.25, .42, far);
  stalk(p, vec3(.46, -.12, .05), 1.25, .42, far);
  stalk(p, vec3(-.14, -.06, .2), -.35, .46, front);
  stalk(p, vec3(.2, -.14, .3), .4, .4, front);
  put(egg(p - vec3(0., -.5, .03), vec3(.14, .055, .15)), vec3(.95, .75, .35), .3);
}
