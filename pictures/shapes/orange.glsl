void shape(vec3 p) {
  vec3 q = p - vec3(-.2, .12, -.3);
  float pores = .004 * sin(q.x * 47.) * sin(q.y * 47.) * sin(q.z * 47.);
  put(egg(q, vec3(.57, .55, .57)) + pores + .05 * exp(-dot(q.xz, q.xz) * 60.) * step(0., q.y), tone, .7);
  stem(q, .5, .5);

  q = facing(p, vec3(.36, -.34, .32));
  float outside = length(q) - .47, ring = length(q.xy), a = atan(q.y, q.x);
  vec3 pith = mix(tone, vec3(1., .98, .9), .82), flesh = mix(tone, vec3(1.), .12 + .1 * sin(a * 60. + ring * 20.));
  float wall = smoothstep(.035, .015, abs(fract(a / 6.2832 * 10.) - .5) * ring) + smoothstep(.05, .035, ring) + smoothstep(.385, .4, ring);
  put(max(outside, q.z), outside > -.03 ? tone : mix(flesh, pith, min(wall, 1.)), .5);
}
