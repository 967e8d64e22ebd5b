void shape(vec3 p) {
  vec3 red = vec3(.6, .07, .26), stem = vec3(.84, .14, .34);
  vec3 q = p - vec3(-.14, -.12, -.12);
  q.xy *= turned(.12);
  put(either(egg(q, vec3(.47, .43, .45)), rod(q, vec3(0., -.3, 0.), vec3(.06, -.78, 0.), .13, .012), .18) + .006 * sin(q.y * 40.), red, .5);
  for (float i = -2.; i < 3.; i++) {
    vec3 top = vec3(i * .13, .62 - .03 * i * i, -.03 * i);
    melt(rod(q, vec3(i * .04, .36, 0.), top, .05, .03), stem, .05);
    leaf(q, top - vec3(i * .02, .08, 0.), i * .42, .1, .46, .13, abs(i) < 1.5 ? green : deepGreen);
  }
  q = p - vec3(.42, -.42, .35);
  q.xz *= turned(.3);
  q.yz *= turned(-.25);
  float ring = length(q.xy);
  vec3 flesh = mix(vec3(.72, .05, .3), vec3(.92, .25, .5), smoothstep(.3, .9, sin(ring * 62. + 1.)));
  put(max(length(q) - .37, q.z), ring > .345 ? red : flesh, .3);
}
