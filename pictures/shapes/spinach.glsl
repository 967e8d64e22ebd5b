void shape(vec3 p) {
  vec3 stem = vec3(.62, .84, .38);
  for (float i = 0.; i < 7.; i++) {
    float spread = (i - 3.) / 3., front = mod(i, 2.);
    vec3 foot = vec3(spread * .3, -.2 - .08 * abs(spread), front * .18 - .1);
    vec3 tie = vec3(spread * .1, -.5, front * .08);
    put(rod(p, tie, foot + vec3(spread * .06, .12, 0.), .05, .036), stem, .2);
    put(rod(p, tie, vec3(spread * .22, -.88, front * .08), .05, .045), stem, .2);
    leaf(p, foot, spread * .8, .08, mix(1.02, .78, front) - .14 * abs(spread), .25, mix(vec3(.1, .44, .16), vec3(.2, .58, .2), front));
  }
  put(egg(p - vec3(0., -.5, .03), vec3(.2, .06, .17)), vec3(.95, .75, .35), .3);
}
