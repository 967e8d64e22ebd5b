void shape(vec3 p) {
  vec3 q = p - vec3(-.18, .14, -.3);
  q.xy *= turned(.85);
  float pores = .004 * sin(q.x * 43.) * sin(q.y * 43.) * sin(q.z * 43.);
  put(either(egg(q, vec3(.46, .56, .46)), rod(q, vec3(0., .4, 0.), vec3(0., -.64, 0.), .12, .07), .2) + pores, tone, .7);
  stem(q, .5, .5);

  q = facing(p, vec3(.32, -.34, .32));
  float outside = length(q) - .44, ring = length(q.xy), a = atan(q.y, q.x);
  vec3 flesh = mix(tone, vec3(1., 1., .85), .3 + .1 * sin(a * 50. + ring * 20.));
  float wall = smoothstep(.035, .015, abs(fract(a / 6.2832 * 9.) - .5) * ring) + smoothstep(.05, .035, ring) + smoothstep(.355, .37, ring);
  put(max(outside, q.z), outside > -.03 ? tone : mix(flesh, vec3(1., 1., .92), min(wall, 1.)), .5);
}
