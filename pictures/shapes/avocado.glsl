float body(vec3 p) {
  return either(egg(p + vec3(0., .16, 0.), vec3(.44, .44, .44)), egg(p - vec3(0., .28, 0.), vec3(.25, .36, .25)), .25);
}

void shape(vec3 p) {
  vec3 skin = vec3(.2, .36, .14);
  vec3 q = p - vec3(-.26, .1, -.35);
  q.xy *= turned(-.3);
  put(body(q) + .008 * sin(q.x * 37.) * sin(q.y * 41.) * sin(q.z * 39.), skin, .5);
  melt(rod(q, vec3(0., .6, 0.), vec3(0., .7, 0.), .05, .05), vec3(.5, .4, .2), .04);

  q = p - vec3(.24, -.08, .3);
  q.xy *= turned(.3);
  q.xz *= turned(.15);
  q.yz *= turned(-.12);
  float outside = body(q);
  vec3 flesh = mix(vec3(.98, .93, .56), vec3(.68, .84, .32), smoothstep(-.17, -.04, outside));
  put(max(outside, q.z), outside > -.025 ? skin : flesh, .3);
  put(length(q - vec3(0., -.17, .02)) - .185, vec3(.56, .32, .16), .9);
}
