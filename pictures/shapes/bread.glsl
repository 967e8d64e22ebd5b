float loaf(vec2 p) {
  return either(length(max(abs(p + vec2(0., .16)) - vec2(.3, .24), 0.)) - .1, length(p * vec2(.72, 1.) - vec2(0., .2)) - .33, .06);
}

void shape(vec3 p) {
  p.yz *= turned(-.3);
  p.xz *= turned(.65);
  vec3 crust = vec3(.78, .46, .2), crumb = vec3(.97, .83, .6);
  float outline = loaf(p.xy);
  put(slab(outline, p.z + .28, .48), p.z > .18 && outline < -.045 ? crumb : crust, .3);
  for (float i = 0.; i < 2.; i++) {
    vec3 q = p - vec3(.02 * i, -.02 - .02 * i, .38 + i * .24);
    q.yz *= turned(.16 + .12 * i);
    outline = loaf(q.xy);
    float pores = smoothstep(.6, 1., sin(q.x * 43.) * sin(q.y * 51. + q.x * 20.));
    put(slab(outline, q.z, .07), outline > -.045 ? crust : crumb * (1. - .08 * pores), .1);
  }
}
