void shape(vec3 p) {
  vec3 skin = vec3(.56, .4, .2);
  vec3 q = p - vec3(-.2, .14, -.35);
  q.xy *= turned(.9);
  put(egg(q, vec3(.48, .58, .48)) + .004 * sin(q.x * 61.) * sin(q.y * 31.) * sin(q.z * 57.), skin, .08);
  put(egg(q - vec3(0., .57, 0.), vec3(.08, .05, .08)), skin * .6, 0.);

  q = facing(p, vec3(.28, -.28, .34));
  float outside = egg(q, vec3(.53, .5, .5)), ring = length(q.xy * vec2(.94, 1.)), a = atan(q.y, q.x);
  vec3 flesh = mix(vec3(.62, .85, .2), vec3(.45, .74, .14), smoothstep(.3, .46, ring));
  flesh = mix(flesh, vec3(.86, .95, .56), .5 * smoothstep(.3, 1., sin(a * 26.)) * smoothstep(.12, .2, ring) * smoothstep(.45, .3, ring));
  flesh = mix(vec3(1., .99, .84), flesh, smoothstep(.1, .17, ring));
  put(max(outside, q.z), outside > -.025 ? skin : flesh, .5);
  for (float i = 0.; i < 24.; i++) {
    float way = i * .2618, r = .22 + .035 * mod(i, 2.);
    vec3 s = q - vec3(cos(way) * r * 1.05, sin(way) * r, 0.);
    s.xy *= turned(1.5708 - way);
    put(egg(s, vec3(.016, .032, .016)), vec3(.13, .1, .1), 1.);
  }
}
