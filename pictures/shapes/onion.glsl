void bulb(vec3 p, float r) {
  p /= r;
  near /= r;
  float a = atan(p.z, p.x);
  vec3 skin = mix(tone, tone * .72, smoothstep(.5, 1., cos(a * 13. + .6 * sin(p.y * 3.))) * .8);
  skin = mix(skin, mix(tone, vec3(.93, .78, .55), .7), smoothstep(.75, 1.15, p.y));
  float body = either(egg(p, vec3(1., .86, 1.)), rod(p, vec3(0., .7, 0.), vec3(.05, 1.3, 0.), .16, .07), .4);
  put(body + .006 * cos(a * 13.), skin, .8);
  for (float i = 0.; i < 5.; i++)
    put(rod(p, vec3(0., -.82, 0.), vec3((i - 2.) * .09, -1.02, .06 * sin(i * 9.)), .03, .015), vec3(.85, .74, .55), .1);
  near *= r;
}

void shape(vec3 p) {
  if (young) {
    vec3 q = p - vec3(.02, .34, -.4);
    q.xy *= turned(.2);
    bulb(q, .37);
    q = p - vec3(-.4, -.2, .1);
    q.xy *= turned(-.35);
    bulb(q, .38);
    q = p - vec3(.38, -.24, .2);
    q.xy *= turned(.5);
    bulb(q, .36);
    return;
  }
  vec3 q = p - vec3(-.2, .06, -.3);
  q.xy *= turned(-.1);
  bulb(q, .56);
  q = facing(p, vec3(.38, -.32, .32));
  float ring = length(q.xy);
  vec3 flesh = mix(vec3(1., .97, .95), mix(tone, vec3(1.), .45), smoothstep(.55, .95, sin(ring * 58. + 1.5)));
  put(max(length(q) - .43, q.z), ring > .4 ? tone : flesh, .4);
}
