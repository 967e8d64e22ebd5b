void tuber(vec3 p, vec3 radii, float turn) {
  p.xy *= turned(turn);
  float skin = egg(p, radii) + .02 * sin(p.x * 5. + turn * 9.) * cos(p.y * 4. - p.z * 3.);
  for (float i = 0.; i < 6.; i++) {
    float y = .75 - i * .3, a = i * 2.4 + turn * 4.;
    vec3 eye = vec3(sin(a) * sqrt(1. - y * y), y, abs(cos(a)) * sqrt(1. - y * y)) * radii;
    skin = -either(-skin, length((p - eye) * vec3(1., 1.6, 1.)) - .045, .05);
  }
  put(skin, tone, .12);
}

void shape(vec3 p) {
  if (young) {
    tuber(p - vec3(.05, .34, -.3), vec3(.34, .29, .3), .2);
    tuber(p - vec3(-.42, -.06, 0.), vec3(.33, .29, .3), -.4);
    tuber(p - vec3(.46, -.04, 0.), vec3(.32, .28, .3), .5);
    tuber(p - vec3(.02, -.34, .3), vec3(.36, .3, .3), .1);
    return;
  }
  tuber(p - vec3(.2, .26, -.4), vec3(.6, .42, .4), -.5);
  tuber(p - vec3(-.12, -.18, .2), vec3(.66, .45, .43), .3);
}
