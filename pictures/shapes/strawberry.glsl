void berry(vec3 p, float r) {
  p /= r;
  near /= r;
  float wide = 1. + .42 * clamp(p.y, -1., .7);
  float body = egg(vec3(p.x / wide, p.y, p.z / wide), vec3(.72, .95, .72)) * .7;
  put(body, vec3(.93, .13, .17), 1.);
  for (float i = 0.; i < 34.; i++) {
    float y = .8 - i / 34. * 1.65, flat_ = sqrt(1. - y * y), a = i * 2.4;
    float w = 1. + .42 * clamp(y * .95, -1., .7);
    vec3 s = p - vec3(cos(a) * flat_ * .73 * w, y * .96, sin(a) * flat_ * .73 * w);
    put(egg(s, vec3(.04, .06, .04)), vec3(1., .82, .4), .3);
  }
  for (float i = 0.; i < 7.; i++) {
    vec3 q = p - vec3(0., .92, 0.);
    q.xz *= turned(i * .8976);
    q.y += .3 * q.x * q.x;
    put(egg(q - vec3(.4, .03, 0.), vec3(.42, .07, .17)) * .7, mix(green, deepGreen, mod(i, 2.)), .2);
  }
  put(rod(p, vec3(0., .9, 0.), vec3(.08, 1.28, 0.), .06, .05), green, .2);
  near *= r;
}

void shape(vec3 p) {
  p.yz *= turned(-.25);
  vec3 q = p - vec3(.32, .18, -.45);
  q.xy *= turned(.35);
  berry(q, .46);
  q = p - vec3(-.18, -.12, .2);
  q.xy *= turned(-.12);
  berry(q, .58);
}
