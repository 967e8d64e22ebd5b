void root(vec3 p) {
  float lines = smoothstep(.92, 1., sin(p.y * 21. + 2. * sin(p.x * 9.))) * step(.1, sin(p.y * 5. + p.x * 30.));
  put(either(rod(p, vec3(0., .28, 0.), vec3(0., -.88, 0.), .23, .03), egg(p - vec3(0., .3, 0.), vec3(.24, .2, .24)), .06) + .008 * lines, mix(tone, tone * .8, lines), .5);
  for (float i = -3.; i < 4.; i++) {
    vec3 top = vec3(i * .13, .86 - .022 * i * i, .04 * sin(i * 5.));
    melt(rod(p, vec3(i * .02, .44, 0.), top, .035, .02), green, .04);
    for (float k = 0.; k < 3.; k++) {
      vec3 at = mix(vec3(i * .02, .44, 0.), top, .5 + k * .25);
      melt(egg(p - at, vec3(.075 - .012 * k, .06, .05)), mix(deepGreen, green, .5 + .5 * sin(i * 2.)), .04);
    }
  }
}

void shape(vec3 p) {
  vec3 q = p - vec3(-.2, .04, -.25);
  q.xy *= turned(.3);
  root(q);
  q = p - vec3(.14, -.04, .25);
  q.xy *= turned(.72);
  root(q);
}
