void shape(vec3 p) {
  vec3 q = p - vec3(-.08, .12, -.25);
  q.xy *= turned(.8);
  float a = atan(q.z, q.x);
  vec3 skin = mix(vec3(.2, .54, .18), vec3(.55, .78, .36), smoothstep(.4, 1., sin(a * 8.)) * smoothstep(.3, -.7, q.y) * .9);
  float warts = .012 * smoothstep(.75, 1., sin(q.y * 24.) * sin(a * 7. + 1.));
  put(rod(q, vec3(0., .62, 0.), vec3(0., -.66, 0.), .2, .23) - warts, skin, .6);
  melt(rod(q, vec3(0., .78, 0.), vec3(.03, .95, 0.), .05, .045), green, .08);
  for (float i = 0.; i < 2.; i++) {
    q = facing(p, vec3(.2 + i * .36, -.4 - i * .06, .35 + i * .12));
    float ring = length(q.xy), way = atan(q.y, q.x);
    float seed = smoothstep(.03, .02, length(vec2((fract(way / 6.2832 * 9.) - .5) * ring * .6, (ring - .12) * .5)));
    vec3 flesh = mix(vec3(.9, .98, .75), vec3(.78, .92, .56), smoothstep(.17, .13, ring));
    put(slab(ring - .27, q.z, .05), ring > .245 ? vec3(.2, .54, .18) : mix(flesh, vec3(1., .99, .88), seed), .3);
  }
}
