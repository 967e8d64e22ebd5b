void whole(vec3 p, float r, vec3 skin) {
  p.xy *= turned(-.18);
  float a = atan(p.z, p.x);
  put(egg(p, vec3(r, r * .95, r)) + .008 * cos(a * 6.), mix(skin, vec3(.98, .55, .25), .55 * smoothstep(.2, 1., p.y / r)), .7);
  vec3 q = p - vec3(0., r * 1.08, 0.);
  float around = length(q.xz), flare = r * (.2 + .35 * max(q.y, 0.) / r);
  float crown = max(abs(around - flare) - .022, abs(q.y) - r * (.22 + .1 * cos(a * 6.)));
  melt(crown * .7, mix(skin, vec3(.95, .5, .25), .5), .05);
}

void shape(vec3 p) {
  vec3 skin = vec3(.87, .11, .2);
  whole(p - vec3(-.2, .1, -.3), .56, skin);
  // The cut half, its face to the viewer.
  vec3 q = p - vec3(.36, -.36, .32);
  q.xz *= turned(.3);
  q.yz *= turned(-.25);
  float half_ = max(length(q) - .47, q.z);
  float rim = length(q.xy);
  put(half_, rim > .425 ? skin : vec3(1., .9, .68), .2);
  for (float i = 0.; i < 42.; i++) {
    float r = .37 * sqrt((i + .5) / 42.), a = i * 2.4;
    if (abs(fract(a / 6.2832 * 5.) - .5) > .43 && r > .12) continue;
    vec3 c = vec3(cos(a) * r, sin(a) * r, .0);
    put(egg(q - c, vec3(.052, .052, .05)), vec3(.86, .03, .16), 1.1);
  }
}
