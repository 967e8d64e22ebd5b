void fruit(vec3 p, float r) {
  float a = atan(p.z, p.x);
  float dimple = .1 * r * exp(-dot(p.xz, p.xz) / (r * r * .1)) * step(0., p.y);
  put(egg(p, vec3(r, r * .84, r)) + .012 * cos(a * 5.) * smoothstep(.1, .8, length(p.xz) / r) + dimple, vec3(.94, .17, .12), 1.1);
  for (float i = 0.; i < 5.; i++) {
    vec3 q = p - vec3(0., r * .76, 0.);
    q.xz *= turned(i * 1.2566 + .3);
    melt(rod(q, vec3(0.), vec3(r * .6, -r * .02 - .3 * r * q.x * q.x, 0.), .055 * r / .6, .015), green, .03);
  }
  melt(rod(p, vec3(0., r * .76, 0.), vec3(.05, r * 1.12, 0.), .04, .045), green, .04);
}

void shape(vec3 p) {
  p.yz *= turned(-.35);
  vec3 q = p - vec3(.36, .26, -.5);
  q.xy *= turned(.2);
  fruit(q, .48);
  q = p - vec3(-.14, -.12, .2);
  q.xy *= turned(-.08);
  fruit(q, .62);
}
