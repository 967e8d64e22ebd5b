void shape(vec3 p) {
  vec3 red = vec3(.93, .2, .22);
  float head = egg(p - vec3(0., .38, 0.), vec3(.5, .5, .36));
  put(either(head, rod(p, vec3(0., .1, 0.), vec3(0., -.82, 0.), .3, .015), .16) * .9, red, 1.2);
  put(slab(length(p.xy - vec2(0., .38)) - .2, p.z - .34, .05), vec3(1., .98, .96), .5);
}
