void fruit(vec3 p, float r, float leaf_) {
  float crease = .05 * r * exp(-pow((p.x + .35 * r + .2 * p.y * p.y) / .06, 2.)) * smoothstep(-.2, .3, p.z);
  float blush = smoothstep(-.3, .6, p.x * .8 + p.y * .5);
  put(egg(p, vec3(r, r * .95, r)) + crease, mix(vec3(1., .74, .42), vec3(.96, .38, .32), blush), .15);
  stem(p, r * .92, leaf_);
}

void shape(vec3 p) {
  vec3 q = p - vec3(.3, .16, -.4);
  q.xy *= turned(.3);
  fruit(q, .47, 0.);
  q = p - vec3(-.16, -.12, .2);
  q.xy *= turned(-.05);
  fruit(q, .57, .55);
}
