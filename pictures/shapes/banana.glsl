void shape(vec3 p) {
  float bend = young ? .56 : .82;
  vec3 stem = tone * vec3(.72, .84, .45);
  for (float i = 0.; i < 6.; i++) {
    if (!young && i > 3.) break;
    // All hang from one point, and spread.
    vec3 q = p - vec3(.035 * i, .03 * i, (young ? .12 : .17) * i);
    q.xy *= turned(1.05 + (young ? .22 : .27) * i);
    q += bend * vec3(sin(-.9), cos(-.9), 0.);
    float at = atan(q.x, q.y);
    vec3 its = mix(tone, stem, smoothstep(.5, .8, -at));
    its = mix(its, vec3(.3, .22, .15), smoothstep(.84, .88, at));
    put(bow(q, bend, .9, young ? .155 : .175, .05) * .85, its, .5);
  }
  melt(rod(p, vec3(.07, .02, .2), vec3(.1, .2, .2), .1, .075), stem, .1);
}
