void one(vec3 p) {
  float a = atan(p.z, p.x);
  float fleck = smoothstep(.3, .9, sin(a * 9.) * .7 + .5 * sin(p.y * 34. + 5. * sin(a * 9.)));
  put(either(rod(p, vec3(0., .42, 0.), vec3(0., -.6, 0.), .14, .2), rod(p, vec3(0., .42, 0.), vec3(0., .62, 0.), .13, .1), .06), mix(vec3(.12, .42, .14), vec3(.42, .66, .28), fleck * .6), .6);
  melt(rod(p, vec3(0., .64, 0.), vec3(.01, .84, 0.), .085, .1), vec3(.6, .76, .36), .06);
}

void shape(vec3 p) {
  vec3 q = p - vec3(-.2, .08, -.25);
  q.xy *= turned(.45);
  one(q);
  q = p - vec3(.2, -.08, .2);
  q.xy *= turned(.75);
  one(q);
}
