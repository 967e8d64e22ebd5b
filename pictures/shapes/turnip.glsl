void shape(vec3 p) {
  p.xy *= turned(.14);
  p.y += .16;
  vec3 white = vec3(1., .97, .95), stem = vec3(.66, .84, .4);
  vec3 skin = mix(white, vec3(.72, .27, .62), smoothstep(-.08, .2, p.y + .03 * sin(p.x * 12.)));
  put(either(egg(p, vec3(.56, .43, .54)), rod(p, vec3(0., -.3, 0.), vec3(.05, -.74, 0.), .1, .01), .2), skin, .5);
  for (float i = -2.; i < 3.; i++) {
    vec3 top = vec3(i * .12, .62 - .03 * i * i, -.03 * i);
    melt(rod(p, vec3(i * .04, .36, 0.), top, .05, .03), stem, .04);
    leaf(p, top - vec3(i * .02, .1, 0.), i * .42, .1, .5, .15, abs(i) < 1.5 ? green : deepGreen);
  }
}
